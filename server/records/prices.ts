import type {CheckoutCarrier} from '@/api/records/checkout'

const houses = ['vesk', 'kestrow']
/** Buying from a member is protected; the house's own things need no protection. */
const protectionFrom = (seller: string) => (houses.includes(seller) ? 0 : 1.2)

/** The fee as the page of an item shows it. */
export const protectionText = (seller: string) => {
  const fee = protectionFrom(seller)
  return fee ? `£${fee.toFixed(2)}` : undefined
}

/** Totals go out with two decimals, nothing as the number 0. */
export const amount = (value: number) => (value ? value.toFixed(2) : 0)

/** What parcels cost on their way. */
export const totalsOf = (parcels: {seller: string; value: number}[], carrier?: CheckoutCarrier) => {
  const value = parcels.reduce((sum, parcel) => sum + parcel.value, 0)
  const shipping = parcels.length * Number(carrier?.price ?? 0)
  const buyerProtection = parcels.reduce((sum, {seller}) => sum + protectionFrom(seller), 0)
  return {
    sub_total: amount(value),
    shipping: amount(shipping),
    buyer_protection: amount(buyerProtection),
    payment_fee: 0,
    total: amount(value + shipping + buyerProtection),
  }
}
