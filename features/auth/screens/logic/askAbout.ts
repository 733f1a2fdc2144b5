import {deviceHeaders} from '@/api/headers'
import {send} from '@/api/http'
import {api} from '@/api/table'
import {getDev, getSessionId} from '@/store/selectors'
import type {SignInTools} from './useSignInTools'

/** What the server has against a user name or address: an empty text when nothing, undefined when it doesn't say. */
export const askAbout = async ({getState}: SignInTools['store'], field: 'username' | 'email', value: string) => {
  const state = getState()
  const answer = await send('POST', api.checkUser, {
    body: {[field]: value},
    headers: {...deviceHeaders(), session: getSessionId(state), telescope: String(!!getDev(state))},
  })
  if (answer.ok) return ''
  // One text or a list of them.
  const objections: string | string[] | undefined = answer.data?.errors?.[field]
  return objections && [objections].flat().join(' ')
}
