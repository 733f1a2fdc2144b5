import type {DonationActivityItem} from '@/api/records/charities'
import type {Amount} from '@/api/records/common'
import {capitalised} from '@/lib/capitalised'
import {dateOf} from '@/lib/dates'
import {withSign} from '@/lib/price'

export const priceOf = ({actual_price, actual_currency = 'GBP'}: DonationActivityItem) =>
  actual_price === undefined ? '' : withSign(actual_price, actual_currency)

/** What somebody gave, as "£1,000.5". */
export const giftText = (value: Amount = 0) => `£${new Intl.NumberFormat('en-GB').format(Number(value))}`

/** A day as this device writes it, with points: "31.1.2026". */
export const localDay = (date?: string) => {
  const day = dateOf(date)
  return Number.isNaN(day.getTime()) ? '' : day.toLocaleDateString().replaceAll('/', '.')
}

/** "TO_BE_SENT" as "To be sent". */
export const statusText = (status = '') => capitalised(status.replaceAll('_', ' '))
export const countText = (count: number) => `${count} ${count === 1 ? 'Item' : 'Items'}`
