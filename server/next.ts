import {data} from './data'
import type {Member} from './fixtures/members'

/** The next few of a row that is asked for without a page. After the last one comes nothing, then the row starts over. */
export const next = <T>(me: Member | undefined, row: string, all: T[], size = 6) => {
  const key = `${me?.id} ${row}`
  const from = data.rows.get(key) ?? 0
  data.rows.set(key, from < all.length ? from + size : 0)
  return all.slice(from, from + size)
}
