import type {SentCard} from '@/api/records/checkout'
import type {Id} from '@/api/route'

/** What stands in the form for a new card. It goes into the payment's request, and nowhere else. */
export type TypedCard = {
  cardName: string
  cardNumber: string
  cardExpMonth: string
  cardExpYear: string
  cardCvv: string
}
export const noCard: TypedCard = {cardName: '', cardNumber: '', cardExpMonth: '', cardExpYear: '', cardCvv: ''}

/** A typed card, a saved one, or "none" where the method alone pays. */
export type PayingCard = TypedCard | {savedId?: Id} | 'none'

/** The card that pays: the typed one if its form is full, the saved one if it is empty. Undefined while neither will do. */
export const payingCard = (method: string | undefined, typed: TypedCard, savedId?: Id): PayingCard | undefined => {
  if (method !== 'stripe') return {savedId}
  const filled = Object.values(typed).filter(value => value.trim()).length
  if (filled === 5) return typed
  return !filled && savedId ? {savedId} : undefined
}

/** The card's fields in the request for a payment. */
export const cardFields = (card: PayingCard): SentCard => {
  if (card === 'none') return {}
  if (!('cardName' in card)) return {'method_data[card_id]': card.savedId ?? ''}
  return {
    'method_data[remember]': '0',
    'method_data[name]': card.cardName,
    'method_data[number]': card.cardNumber,
    'method_data[exp_month]': card.cardExpMonth,
    'method_data[exp_year]': card.cardExpYear,
    'method_data[cvc]': card.cardCvv,
  }
}
