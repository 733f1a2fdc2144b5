import {createAction, createReducer} from '@reduxjs/toolkit'

import type {ServerError} from '@/api/records/common'
import type {PublicProfile} from '@/api/records/people'
import {errorStored, failure} from './action'

export const getProfileInfo = createAction(
  'GET_PROFILE_INFO',
  (
    appPlatform?: string,
    appVersion?: string,
    callbackFillProfileRedirect?: (profile: PublicProfile) => void,
    handleLogout?: () => void,
  ) => ({payload: {appPlatform, appVersion, callbackFillProfileRedirect, handleLogout}}),
)
export const getProfileInfoSuccess = createAction<PublicProfile>('GET_PROFILE_INFO_SUCCESS')
export const getProfileInfoFail = failure('GET_PROFILE_INFO_FAIL')
export const clearProfileInfo = createAction('CLEAR_PROFILE_INFO')
export const clearProfileInfoSuccess = createAction('CLEAR_PROFILE_INFO_SUCCESS')
export const clearProfileInfoFail = failure('CLEAR_PROFILE_INFO_FAIL')

const initial: {profile: PublicProfile | null; error?: ServerError} = {profile: null}

export const reducer = createReducer(initial, on => {
  on.addCase(getProfileInfoSuccess, (state, {payload}) => {
    state.profile = payload
  })
  on.addCase(clearProfileInfoSuccess, state => {
    state.profile = null
  })
  on.addCase(getProfileInfoFail, errorStored)
  on.addCase(clearProfileInfoFail, errorStored)
})
