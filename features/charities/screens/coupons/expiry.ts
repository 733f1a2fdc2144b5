import {format} from 'date-fns/format'
import {parseISO} from 'date-fns/parseISO'

/** "22nd March 2024", on this device's clock; nothing for a date that can't be read. */
export const formatDate = (date?: string | null) => {
  const time = parseISO(date ?? '')
  return Number.isNaN(time.getTime()) ? '' : format(time, 'do MMMM yyyy')
}
