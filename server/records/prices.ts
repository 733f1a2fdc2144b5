import type {CheckoutCarrier} from '@/api/records/checkout'

const protection = 1.2
export const protectionText = `£${protection.toFixed(2)}`
const houses = ['vesk', 'kestrow']

/** Totals go out with two decimals, nothing as the number 0. */
export const amount = (value: number) => (value ? value.toFixed(2) : 0)

/** What parcels cost on their way. Buying from a member is protected; the house's own things need no protection. */
export const totalsOf = (parcels: {seller: string; value: number}[], carrier?: CheckoutCarrier) => {
  const value = parcels.reduce((sum, parcel) => sum + parcel.value, 0)
  const shipping = parcels.length * Number(carrier?.price ?? 0)
  const buyerProtection = protection * parcels.filter(({seller}) => !houses.includes(seller)).length
  return {
    sub_total: amount(value),
    shipping: amount(shipping),
    buyer_protection: amount(buyerProtection),
    payment_fee: 0,
    total: amount(value + shipping + buyerProtection),
  }
}
