import type {Id} from '@/api/route'
import {useServer} from '@/api/useServer'
import {askToTrack} from '@/platform/tracking'
import {useAppStore} from '@/store'
import {setLoader} from '@/store/loader'
import {useLeaveFor} from '@/ui/navigate'
import {adoptSignIn} from '../../adoptSignIn'

/** Signs in as another profile of the account, and begins anew with the main screen. */
export const useSwitchProfile = () => {
  const store = useAppStore()
  const leaveFor = useLeaveFor()
  const {api, send, once} = useServer()
  return (id: Id) =>
    once(async () => {
      const query = {mobile_tracking_status: (await askToTrack()) ? 1 : 0}
      store.dispatch(setLoader(true, true))
      const answer = await send('POST', api.loginProfile(id), {query})
      if (!answer.ok) return store.dispatch(setLoader(false))
      adoptSignIn(store, answer.data)
      leaveFor('MainScreen', {redirectAfterProfileLogin: true, forceNewStoreFill: true})
      setTimeout(() => store.dispatch(setLoader(false)), 100)
    })
}
