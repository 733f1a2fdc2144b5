import {format} from 'date-fns/format'

import {dateOf} from '@/lib/dates'

/** "22nd March 2024", on this device's clock; nothing for a date that can't be read. */
export const formatDate = (date?: string | null) => {
  const time = dateOf(date)
  return Number.isNaN(time.getTime()) ? '' : format(time, 'do MMMM yyyy')
}
