import type {Amount} from '@/api/records/common'

const signs: Record<string, string> = {GBP: '£', USD: '$'}

/** The code of a currency that may have come as its sign. */
export const currencyCode = (currency = '£') => Object.keys(signs).find(code => signs[code] === currency) ?? currency

/** An amount as it was sent, behind the sign of its currency: "£12.5", "EUR40". */
export const withSign = (amount: Amount, currency: string) => (signs[currency] ?? currency) + amount

/** An amount with its currency, as "£12.50", "£40" or "EUR40". */
export const priceText = (amount?: Amount | null, currency = '£') => {
  const value = Number(amount)
  if (amount === undefined || amount === null || amount === '' || Number.isNaN(value)) return ''
  return withSign(Number.isInteger(value) ? value : value.toFixed(2), currency)
}

// Before exactly three digits a comma or a point separates thousands, as in "1,250" and "1.250,50", but not in "0,125".
const thousands = /^(?!0+[.,])\d+([.,])\d{3}(\1\d{3})*((?!\1)[.,]\d*)?$/
const decimal = /^\d*[.,]?\d*$/

/** What somebody typed as an amount, in whole pennies; nothing where that is no number. */
export const typedAmount = (text: string) => {
  const typed = text.trim()
  const [, separator = ''] = thousands.exec(typed) ?? []
  if (!/\d/.test(typed) || !(separator || decimal.test(typed))) return undefined
  const value = Number(Number(typed.replaceAll(separator, '').replace(',', '.')).toFixed(2))
  return Number.isFinite(value) ? value : undefined
}

/** An amount above zero. */
export const typedPrice = (text: string) => typedAmount(text) || undefined
