import {formatDistanceToNowStrict} from 'date-fns/formatDistanceToNowStrict'
import {formatISO} from 'date-fns/formatISO'

/** How long ago something was, as "3 days ago"; nothing for a date that can't be read. */
export const timeAgo = (date?: string) => {
  const time = Date.parse(date ?? '')
  return Number.isNaN(time) ? '' : formatDistanceToNowStrict(time, {addSuffix: true})
}

/** Today here, such as "2000-01-31". */
export const today = () => formatISO(new Date(), {representation: 'date'})
