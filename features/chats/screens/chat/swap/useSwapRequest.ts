import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {useMakeOnce} from '@/api/useMakeOnce'
import {useServer} from '@/api/useServer'

/** Asks a member once to swap for an item. The answer names the chat in which that goes on. */
export const useSwapRequest = () => {
  const {send, isBusy} = useServer({outlives: true})
  const makeOnce = useMakeOnce()

  const ask = (id: Id, body?: {status: 'ACCEPTED'}) =>
    makeOnce(id, {
      make: () => send('POST', api.sendSwapRequest(id), {body, success: 'Swap request send'}),
      read: () => send('GET', api.chats, {version: '3.0'}),
      find: ({items}, isNew) => {
        const chat = items.find(({sub_type, last_message: last}) => {
          const item = sub_type === 'SWAP_REQUEST' && last && isNew(last) && last.item
          return item && 'id' in item && String(item.id) === String(id)
        })
        return chat && {status: 'success' as const, chat_id: chat.id}
      },
    })
  return {ask, isBusy}
}
