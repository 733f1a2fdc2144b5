import type {SignedIn} from '@/api/records/auth'
import {useAppStore} from '@/store'
import {setLoader} from '@/store/loader'
import {useLeaveFor} from '@/ui/navigate'
import {adoptSignIn} from './adoptSignIn'

/** Goes on as another profile of the account, and begins anew with the main screen. */
export const useEnterProfile = () => {
  const store = useAppStore()
  const leaveFor = useLeaveFor()
  return (answer: SignedIn) => {
    adoptSignIn(store, answer)
    leaveFor('MainScreen', {redirectAfterProfileLogin: true, forceNewStoreFill: true})
    setTimeout(() => store.dispatch(setLoader(false)), 100)
  }
}
