import {useServer} from '@/api/useServer'
import {useAppDispatch} from '@/store'
import {setUnreadMessagesCount, setUnreadNotficationCount} from '@/store/auth'

/** Asks the server how much is unread, so that the header's dot goes with the last of it. */
export const useUnreadCounts = () => {
  const {api, send} = useServer()
  const dispatch = useAppDispatch()
  return async () => {
    const answer = await send('GET', api.unread_notifications, {version: '3.5', silent: true})
    if (!answer.ok) return
    const {notifications, messages} = answer.data
    if (notifications !== undefined) dispatch(setUnreadNotficationCount(notifications))
    if (messages !== undefined) dispatch(setUnreadMessagesCount(messages))
  }
}
