import {format} from 'date-fns/format'
import {isValid} from 'date-fns/isValid'
import {parseISO} from 'date-fns/parseISO'

/** A date such as "1990-05-07" in three fields; empty ones when it can't be read. */
export const dateParts = (text?: string | null) => {
  // A time behind the date would move the day to this device's zone.
  const date = parseISO((text ?? '').slice(0, 10))
  if (!isValid(date)) return {day: '', month: '', year: ''}
  return {day: format(date, 'dd'), month: format(date, 'MMM'), year: format(date, 'yyyy')}
}
