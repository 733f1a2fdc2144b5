import {headersForToken} from '@/api/headers'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {clearProfiles, clearProfilesSuccess, getProfiles, getProfilesFail, getProfilesSuccess} from '@/store/profiles'

export const getProfilesAsync = worker(getProfiles, async ({payload}, {send, dispatch}) => {
  const answer = await send('GET', api.createProfile, {headers: headersForToken(payload.customToken)})
  dispatch(answer.ok ? getProfilesSuccess(answer.data) : getProfilesFail(answer.data))
})

export const clearProfilesAsync = worker(clearProfiles, (_, {dispatch}) => dispatch(clearProfilesSuccess()))
