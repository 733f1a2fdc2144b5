import {combineReducers, createAction} from '@reduxjs/toolkit'

import {privateSlices, reducers} from './reducers'

const combined = combineReducers(reducers)
export type RootState = ReturnType<typeof combined>

/** What the device kept takes the place of whole slices. */
export const restored = createAction<Partial<RootState>>('RESTORED')

/** Follows each end of a sign-in: nothing of one person may be seen by the next. */
export const privateStateReset = createAction('PRIVATE_STATE_RESET')
const afresh = Object.fromEntries(privateSlices.map(slice => [slice, undefined]))

export const reducer: typeof combined = (state, action) => {
  if (restored.match(action)) return combined({...state, ...action.payload}, action)
  if (privateStateReset.match(action)) return combined({...state, ...afresh}, action)
  return combined(state, action)
}
