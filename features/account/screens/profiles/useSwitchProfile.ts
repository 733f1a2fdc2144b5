import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {askToTrack} from '@/platform/tracking'
import {useAppDispatch} from '@/store'
import {setLoader} from '@/store/loader'
import {useEnterProfile} from '../../useEnterProfile'

/** Signs in as another profile of the account. */
export const useSwitchProfile = () => {
  const dispatch = useAppDispatch()
  const enter = useEnterProfile()
  const {send, once} = useServer()
  return (id: Id) =>
    once(async () => {
      const query = {mobile_tracking_status: (await askToTrack()) ? 1 : 0}
      dispatch(setLoader(true, true))
      const answer = await send('POST', api.loginProfile(id), {query})
      if (answer.ok) enter(answer.data)
      else dispatch(setLoader(false))
    })
}
