import type {Amount} from '@/api/records/common'

const signs: Record<string, string> = {GBP: '£', USD: '$'}

/** An amount as it was sent, behind the sign of its currency: "£12.5", "EUR40". */
export const withSign = (amount: Amount, currency: string) => (signs[currency] ?? currency) + amount

/** An amount with its currency, as "£12.50", "£40" or "EUR40". */
export const priceText = (amount?: Amount | null, currency = '£') => {
  const value = Number(amount)
  if (amount === undefined || amount === null || amount === '' || Number.isNaN(value)) return ''
  return withSign(Number.isInteger(value) ? value : value.toFixed(2), currency)
}

/** What somebody typed as a price, with a comma or a point; nothing unless it is above zero. */
export const typedPrice = (text: string) => {
  const value = Number.parseFloat(text.replace(',', '.'))
  return value > 0 ? value : undefined
}
