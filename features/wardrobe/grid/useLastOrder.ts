import {api} from '@/api/table'
import {useServer} from '@/api/useServer'

/** Asks for the last order from a shop, if it has items that nobody has looked through yet. */
export const useLastOrder = () => {
  const {send} = useServer()
  return async () => {
    const answer = await send('GET', api.getLastOrderExternalProduct, {silent: true})
    return answer.ok && answer.data.items?.length ? answer.data : undefined
  }
}
