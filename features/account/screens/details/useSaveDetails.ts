import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {appPlatform, appVersion} from '@/platform/device'
import {useAppStore} from '@/store'
import {logout} from '@/store/auth'
import {getProfileInfo} from '@/store/profileInfo'
import {getProfiles} from '@/store/profiles'
import {getGuideScreen} from '@/store/recommendations'
import {useIsStillHere} from '@/ui/navigate'
import {changeUser} from '../../adoptSignIn'
import type {Details} from '../../useDetails'
import {linkOf, sentDetails} from './sentDetails'

/** Saves the details, all at once or one by one, and lets the form and the rest of the app know. */
export const useSaveDetails = (details: Details, settle: (saved: Details) => void, onPageSaved?: () => void) => {
  const store = useAppStore()
  const isStillHere = useIsStillHere()
  const {send, isBusy} = useServer({outlives: true})
  const isPage = !!onPageSaved
  const {name, firstname, website, date_of_birth} = details
  // Phones' keyboards put a blank behind a word, and the server drops it: the app would ask for a name that nobody has.
  const username = details.username?.trim() ?? ''

  const reloadProfile = (onMissing?: () => void) =>
    store.dispatch(getProfileInfo(appPlatform, appVersion, undefined, onMissing))

  const saveAll = async () => {
    const body = sentDetails(details, isPage)
    const answer = await send('PUT', api.profiles, {body, success: 'Account details updated'})
    if (!answer.ok) return
    settle(details)
    changeUser(store, {username, ...(name && {name}), ...(!isPage && {firstname})})
    if (isPage) {
      store.dispatch(getProfiles())
      reloadProfile(() => store.dispatch(logout()))
      if (isStillHere()) onPageSaved()
    } else {
      reloadProfile()
      store.dispatch(getGuideScreen(store.getState().recommendations.sessionID))
    }
  }
  const saveUsername = async () => {
    const answer = await send('PUT', api.changeUsername, {body: {username}, success: true})
    if (!answer.ok) return
    settle({username: details.username})
    changeUser(store, {username})
    reloadProfile()
  }
  const saveWebsite = async () => {
    const answer = await send('POST', api.userWebsite, {body: {website: linkOf(website ?? '')}, success: true})
    if (!answer.ok) return
    settle({website})
    reloadProfile()
  }
  const saveDateOfBirth = async () => {
    const body = {date_of_birth: date_of_birth?.slice(0, 10)}
    const answer = await send('POST', api.userDateOfBirth, {body, success: true})
    if (!answer.ok) return
    settle({date_of_birth})
    reloadProfile()
  }
  return {saveAll, saveUsername, saveWebsite, saveDateOfBirth, isBusy}
}
