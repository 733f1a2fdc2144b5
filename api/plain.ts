import {userAgent} from '@/platform/device'
import {store} from '@/store'
import {getDev, getSessionId} from '@/store/selectors'
import type {RequestHeaders} from './headers'
import {send, type Body, type Request, type Taken} from './http'
import type {Answer, Answers} from './route'
import type {Url} from './table'

/** Headers given here replace all others. */
type Options = Omit<Request, 'body'>
type Writable<M extends string> = Url<{[Name in M]: Answer<unknown>}>

const headersFor = (extra?: RequestHeaders): RequestHeaders => {
  const state = store.getState()
  return {
    'Content-Type': 'application/json',
    Accept: 'application/json',
    mode: 'cors',
    'Custom-User-Agent': userAgent,
    'App-Platform': 'web',
    'App-Version': '',
    session: getSessionId(state),
    telescope: String(!!getDev(state)),
    ...extra,
  }
}

const call = async <U extends Url<Answers>>(method: string, url: U, request: Request) => {
  const answer = await send<Url<Answers>, never>(method as never, url, request as Request<never>)
  if (answer.ok) return answer.data
  throw answer.data ?? new Error('message' in answer ? answer.message : undefined)
}

// Each sends one request without a worker or a hook, and gives the answer or throws the server's refusal.

export const get = <U extends Url<{GET: Answer<unknown>}>>(
  url: U,
  options?: Options,
  _?: boolean,
  headers?: RequestHeaders,
): Promise<Body<U, 'GET'>> =>
  call('GET', url, {headers: headersFor({'Access-Control-Allow-Origin': '*', ...headers}), ...options})

export const post = <U extends Writable<'POST'>>(
  url: U,
  body?: Taken<U, 'POST'> | FormData,
  options?: Options,
  headers?: RequestHeaders,
): Promise<Body<U, 'POST'>> => call('POST', url, {headers: headersFor(headers), ...options, body: body ?? {}})

export const put = <U extends Writable<'PUT'>>(
  url: U,
  body?: Taken<U, 'PUT'> | FormData,
  options?: Options,
  headers?: RequestHeaders,
): Promise<Body<U, 'PUT'>> => call('PUT', url, {headers: headersFor(headers), ...options, body: body ?? {}})

export const del = <U extends Writable<'DELETE'>>(
  url: U,
  body?: Taken<U, 'DELETE'> | FormData,
  options?: Options,
  headers?: RequestHeaders,
): Promise<Body<U, 'DELETE'>> =>
  call('DELETE', url, {headers: options?.headers ?? headersFor(headers), body: body ?? {}})
