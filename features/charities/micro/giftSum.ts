import {typedPrice} from '@/lib/price'

/** The sum of a gift as the server wants it; nothing where that is none, or has more than pennies. */
export const giftSum = (text: string) => {
  const sum = /^\d*([.,]\d{1,2})?$/.test(text.trim()) ? typedPrice(text) : undefined
  return sum && String(sum)
}
