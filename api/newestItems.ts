import {api} from './table'
import type {Send} from './useServer'

/** Where an order whose answer was lost may have arrived: the newest items of the own wardrobe. */
export const newestItems = async (send: Send) => {
  const answer = await send('GET', api.getWardrobe(1, 100, {sort: 'position', direction: 'asc'}))
  return answer.ok ? Object.values(answer.data.items ?? []).flat() : undefined
}
