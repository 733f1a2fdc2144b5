import type {Amount, Flag} from '@/api/records/common'

/** The price of a carrier that costs nothing may come as a number or a text. */
export const isFree = (price?: Amount, freeShipping?: Flag) => !!freeShipping || Number(price) === 0

export const shopsIn = (region?: string) => `SHOPS IN THE ${region?.toUpperCase() || 'UK'}`

/** How a parcel is handed in. */
export const parcelHint = (carrierName?: string, ownText?: string) => {
  if (ownText) return ownText.toUpperCase()
  return carrierName === 'Parcels UK'
    ? 'SAVE IT ON YOUR PHONE AND SCAN IT AT ANY PARCEL LOCKER'
    : 'AND SHOW THE BARCODE AT THE SHOP'
}
