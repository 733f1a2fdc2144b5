import type {Amount} from '@/api/records/common'
import type {PriceAlertData} from '@/api/records/items'
import {typedPrice} from '@/lib/price'

/** What the user asks for: to hear of a price, of a fall by a percentage, or of nothing. */
export type AlertChoice = {
  mode: 'price' | 'percentage' | 'none'
  /** The price as typed; undefined until something is typed. */
  text?: string
  /** The price that is asked for already. */
  stored?: number
  percent?: string
}
export type AlertChange = Partial<Pick<AlertChoice, 'mode' | 'text' | 'percent'>>

export const percents = [
  {value: 'any', displayName: 'ANY %'},
  {value: '10', displayName: '10 %'},
  {value: '20', displayName: '20 %'},
  {value: '30', displayName: '30 %'},
  {value: '40', displayName: '40 %'},
  {value: '50', displayName: '50 %'},
]

/** The choice that a form opens with: that of the alert which the product has. Some alerts say 1 % for any. */
export const choiceOf = (
  alert?: {type?: string; below?: Amount | null; below_percent?: Amount | null} | null,
): AlertChoice => {
  const asked = Number(alert?.below_percent) === 1 ? 'any' : String(alert?.below_percent)
  const percent = percents.find(({value}) => value === asked)?.value
  if (alert?.type && alert.type !== 'MONEY') return {mode: 'percentage', percent}
  return {mode: 'price', stored: Number(alert?.below) || undefined}
}

/** Where one way of asking takes the place of the other, the other is emptied. */
export const onlyOne = (choice: AlertChoice, change: AlertChange): AlertChoice => {
  if (change.text !== undefined) return {mode: 'price', text: change.text}
  if (change.percent) return {mode: 'percentage', percent: change.percent}
  return change.mode === 'price' && choice.mode === 'price' ? choice : {mode: change.mode ?? choice.mode}
}

export const targetOf = ({text, stored}: AlertChoice) => (text === undefined ? stored : typedPrice(text))

type Limit = {price?: Amount | null; mayEqual?: boolean}
/** The price that is asked for is no fall. */
export const isTooHigh = (choice: AlertChoice, {price, mayEqual}: Limit) => {
  const target = targetOf(choice)
  const current = Number(price)
  return choice.mode === 'price' && !!target && !!current && (mayEqual ? target > current : target >= current)
}

/** What the server is asked for. */
export type AlertWish = {below: number} | {below_percent: string}
/** That of a choice; nothing while it isn't one. */
export const wishOf = (choice: AlertChoice, limit: Limit): AlertWish | undefined => {
  if (choice.mode === 'percentage') return choice.percent ? {below_percent: choice.percent} : undefined
  const below = choice.mode === 'price' && !isTooHigh(choice, limit) ? targetOf(choice) : undefined
  return below ? {below} : undefined
}

/** The alert that a product has once the server took that. */
export const alertAfter = (wish: AlertWish, wishlist_item_id?: PriceAlertData['wishlist_item_id']): PriceAlertData => ({
  type: 'below' in wish ? 'MONEY' : 'PERCENT',
  ...wish,
  wishlist_item_id,
})
