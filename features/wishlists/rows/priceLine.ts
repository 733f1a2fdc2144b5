import type {Amount} from '@/api/records/common'
import type {WishAlert, WishlistProduct} from '@/api/records/wishlists'
import {priceText} from '@/lib/price'

type Line = {
  price: string
  /** The price was reached that the user waited for: the old one is struck out, and this one stands beside it. */
  target?: string
  isStruck?: boolean
}

const isSet = (amount?: Amount | null) => !!amount

/** The price below a wished product. */
export const priceLine = (
  {price, sale_price, price_currency}: WishlistProduct,
  alert?: Partial<WishAlert> | null,
): Line => {
  const isReached = alert?.status === 1
  const shown = isReached && isSet(alert.first_price) ? alert.first_price : isSet(sale_price) ? sale_price : price
  const line = {price: priceText(shown, price_currency)}
  return isReached && isSet(alert.below)
    ? {...line, target: priceText(alert.below, price_currency), isStruck: true}
    : line
}

/** The price that a product had when its alert was set, and the one that is waited for. */
export const alertLine = (
  {price_currency}: WishlistProduct,
  {first_price, below}: {first_price?: Amount | null; below?: Amount | null},
): Line => ({
  price: isSet(first_price) ? priceText(first_price, price_currency) : '',
  target: isSet(below) ? priceText(below, price_currency) : undefined,
})
