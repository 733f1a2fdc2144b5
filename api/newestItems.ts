import {api} from './table'
import type {Send} from './useServer'

/** The newest items of the own wardrobe: a new item may be among them though the answer to its request got lost. */
export const newestItems = async (send: Send) => {
  const answer = await send('GET', api.getWardrobe(1, 100, {sort: 'position', direction: 'asc'}))
  return answer.ok ? Object.values(answer.data.items ?? []).flat() : undefined
}
