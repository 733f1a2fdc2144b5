import type {OrderCarrier} from '@/api/records/checkout'

/** What the form of an order is told of its carrier. */
export const formParams = ({id, name, logo, info, form}: OrderCarrier) => ({
  carrierID: id,
  carrierName: name,
  carrierImg: logo,
  shippingPrice: info?.price,
  actionFinalInfo: form ?? [],
})
