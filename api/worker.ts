import type {Action} from '@reduxjs/toolkit'

import type {AppDispatch, RootState} from '@/store'
import {getAuth} from '@/store/selectors'
import {commonHeaders, tokenHeaders} from './headers'
import {send, type Request} from './http'
import {noteMissed} from './missed'
import type {Answer} from './route'
import type {Url} from './table'

export type Tools = {
  getState: () => RootState
  dispatch: AppDispatch
  /** Sends a request with the headers that all workers share; the ones given replace them. */
  send: typeof send
}
export type Worker = {match: (action: Action) => boolean; run: (action: never, tools: Tools) => unknown}

/** A task that answers each action of one creator. */
export const worker = <A extends Action>(
  {match}: {match: (action: Action) => action is A},
  run: (action: A, tools: Tools) => unknown,
): Worker => ({match, run})

/** Gives a function that tells whether the member has gone since: signed out, or somebody else signed in. */
export const watchPerson = (getState: () => RootState) => {
  const asking = getAuth(getState()).user?.id
  return () => asking !== undefined && asking !== getAuth(getState()).user?.id
}

type Device = {payload?: {appPlatform?: string; appVersion?: string}}

export const toolsFor = (
  action: Device,
  getState: () => RootState,
  dispatch: AppDispatch,
  /** Answers are dropped once the member who asked has gone. */
  isPersonal = true,
): Tools => {
  let isOver = false
  return {
    getState,
    dispatch: ((next: Action) => (isOver ? next : dispatch(next))) as AppDispatch,
    send: (async (method: 'POST', url: Url<{POST: Answer<unknown>}>, request?: Request) => {
      const hasPersonGone = watchPerson(getState)
      const answer = await send(method, url, {
        ...request,
        headers: {
          ...commonHeaders(getState()),
          ...tokenHeaders(getState()),
          'App-Platform': action.payload?.appPlatform ?? '',
          'App-Version': action.payload?.appVersion ?? '',
          ...request?.headers,
        },
      })
      if ('failure' in answer) noteMissed()
      // The member who is signed in now must not even hear of a failure.
      isOver = isPersonal && hasPersonGone()
      return isOver ? {ok: false, failure: 'cancelled'} : answer
    }) as typeof send,
  }
}
