import {createAction, type Action} from '@reduxjs/toolkit'

import type {FailedAnswer, ServerError} from '@/api/records/common'

/** A `_FAIL` creator: the server's error body travels under `error`. */
export const failure = <T extends string>(type: T) =>
  createAction(type, (error?: ServerError) => ({payload: undefined, error}))

/** A `_FAIL` creator for the slices that keep the answer's status, too. */
export const answerFailure = <T extends string>(type: T) =>
  createAction(type, ({status, data}: FailedAnswer = {}) => ({
    payload: undefined,
    error: status === undefined ? undefined : {status, data},
  }))

/** Keeps the failure beside the data that a slice last got. */
export const errorStored = (state: {error?: object | null}, {error}: {error?: object}) => {
  state.error = error ?? {}
}

/** The arguments of a request without data of its own: they become its headers. */
export const forDevice = (appPlatform?: string, appVersion?: string) => ({payload: {appPlatform, appVersion}})

/** A creator whose data lies beside the type, where `createAction` would drop it. */
export const flat = <T extends string, Args extends unknown[], Data extends object>(
  type: T,
  data: (...args: Args) => Data,
) => {
  type Made = {type: T} & Data
  const create = (...args: Args): Made => ({type, ...data(...args)})
  return Object.assign(create, {type, match: (action: Action): action is Made => action.type === type})
}
