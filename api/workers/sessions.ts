import {version} from '@/api/headers'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  getSession,
  getSessionFail,
  getSessionSuccess,
  setSessionAction,
  setSessionActionFail,
  setSessionActionSuccess,
} from '@/store/sessions'

export const getSessionAsync = worker(getSession, async (_, {send, dispatch}) => {
  const answer = await send('POST', api.getSession, {body: {}})
  dispatch(answer.ok ? getSessionSuccess(answer.data) : getSessionFail(answer.data))
})

export const setSessionActionAsync = worker(setSessionAction, async ({payload}, {send, dispatch}) => {
  const {name = '', params = {}, sessionId = ''} = payload
  const answer = await send('POST', api.setSessionAction, {
    body: {name, params},
    // The event belongs to the session in which it happened.
    headers: {Accept: version('5.8'), session: sessionId},
  })
  dispatch(answer.ok ? setSessionActionSuccess(answer.data) : setSessionActionFail(answer.data))
})
