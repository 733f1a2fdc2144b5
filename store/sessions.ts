import {createAction, createReducer} from '@reduxjs/toolkit'

import type {ServerError} from '@/api/records/common'
import type {Id} from '@/api/route'
import {errorStored, failure} from './action'

export type SessionParams = Record<string, unknown>

export const getSession = createAction('GET_SESSION', (appPlatform?: string, appVersion?: string) => ({
  payload: {appPlatform, appVersion},
}))
export const getSessionSuccess = createAction<{session_id?: string}>('GET_SESSION_SUCCESS')
export const getSessionFail = failure('GET_SESSION_FAIL')
export const setSessionAction = createAction(
  'SET_SESSION_ACTION',
  (name: string, params: SessionParams, appPlatform?: string, appVersion?: string, sessionId?: string) => ({
    payload: {name, params, appPlatform, appVersion, sessionId},
  }),
)
export const setSessionActionSuccess = createAction<{act_id?: Id}>('SET_SESSION_ACTION_SUCCESS')
export const setSessionActionFail = failure('SET_SESSION_ACTION_FAIL')

const initial: {session_id: string; act_id: Id; error?: ServerError} = {session_id: '', act_id: ''}

export const reducer = createReducer(initial, on => {
  on.addCase(getSessionSuccess, (state, {payload}) => {
    state.session_id = payload.session_id ?? ''
  })
  on.addCase(getSessionFail, (state, {error}) => {
    state.session_id = ''
    state.error = error ?? {}
  })
  on.addCase(setSessionActionSuccess, (state, {payload}) => {
    state.act_id = payload.act_id ?? ''
  })
  on.addCase(setSessionActionFail, errorStored)
})
