import {createAction, createReducer} from '@reduxjs/toolkit'

import type {Id} from '@/api/route'

export const setSocialFollowing = createAction('SET_SOCIAL_FOLLOWING', (userId: Id, following: boolean) => ({
  payload: {userId, following},
}))

/** Accounts of other networks that were followed or left since the sign-in. They win over what older records say. */
const initial: Record<string, boolean> = {}

export const reducer = createReducer(initial, on => {
  on.addCase(setSocialFollowing, (state, {payload: {userId, following}}) => {
    state[userId] = following
  })
})
