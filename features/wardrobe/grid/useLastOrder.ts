import {useServer} from '@/api/useServer'

/** Asks whether the last order from a shop has items for the wardrobe. */
export const useLastOrder = () => {
  const {api, send} = useServer()
  return async () => {
    const answer = await send('GET', api.getLastOrderExternalProduct, {silent: true})
    return answer.ok && !!answer.data.items?.length
  }
}
