import {appPlatform, appVersion} from '@/platform/device'
import type {AppDispatch, RootState} from '@/store'
import {setUnreadMessagesCount, setUnreadNotficationCount} from '@/store/auth'
import {version} from './headers'
import {newest} from './newest'
import {api} from './table'
import {toolsFor} from './worker'

type Store = {getState: () => RootState; dispatch: AppDispatch}
const ask = newest()

/** Asks the server how much is unread, for the dot in the header. The request goes on when its screen closes. */
export const loadUnreadCounts = async (store: Store, endpointVersion = '3.5') => {
  const {send, dispatch} = toolsFor({payload: {appPlatform, appVersion}}, store.getState, store.dispatch)
  const isNewest = ask()
  const answer = await send('GET', api.unread_notifications, {headers: {Accept: version(endpointVersion)}})
  if (!answer.ok || !isNewest()) return
  const {notifications, messages} = answer.data
  if (notifications !== undefined) dispatch(setUnreadNotficationCount(notifications))
  if (messages !== undefined) dispatch(setUnreadMessagesCount(messages))
}
