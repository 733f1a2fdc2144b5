import {createAction, type Action} from '@reduxjs/toolkit'

import type {ServerError} from '@/api/records/common'

/** A `_FAIL` creator: the server's error body travels under `error`. */
export const failure = <T extends string>(type: T) =>
  createAction(type, (error?: ServerError) => ({payload: undefined, error}))

/** Keeps the failure beside the data that a slice last got. */
export const errorStored = (state: {error?: ServerError}, {error}: {error?: ServerError}) => {
  state.error = error ?? {}
}

/** A creator whose data lies beside the type, where `createAction` would drop it. */
export const flat = <T extends string, Args extends unknown[], Data extends object>(
  type: T,
  data: (...args: Args) => Data,
) => {
  type Made = {type: T} & Data
  const create = (...args: Args): Made => ({type, ...data(...args)})
  return Object.assign(create, {type, match: (action: Action): action is Made => action.type === type})
}
