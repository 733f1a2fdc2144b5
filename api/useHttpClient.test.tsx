import {act, renderHook} from '@testing-library/react-native'

import {openStore, type RootState} from '@/store'
import {authSuccess} from '@/store/auth'
import {init} from '@/store/init'
import {setLoader} from '@/store/loader'
import {withStore} from '@/testing/withStore'
import type {RequestHeaders} from './headers'
import {api} from './table'
import {useHttpClient} from './useHttpClient'

type Sent = {url: string; method?: string; body?: unknown; headers: Record<string, string>}
type Reply = (signal: AbortSignal) => Promise<Response>

const answer =
  (status: number, body: unknown): Reply =>
  async () =>
    new Response(typeof body === 'string' ? body : JSON.stringify(body), {status})
const fails =
  (message: string): Reply =>
  () =>
    Promise.reject(new TypeError(message))
const endless: Reply = signal =>
  new Promise((_, reject) => signal.addEventListener('abort', () => reject(new Error('aborted'))))

const open = (reply: Reply) => {
  const sent: Sent[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation((url, request) => {
    sent.push({...request, url: String(url), headers: request?.headers as Record<string, string>})
    return reply(request!.signal!)
  })
  const store = openStore()
  store.dispatch(init('shop'))
  store.dispatch(authSuccess({id: 1}, {token: 'mine'}))
  store.dispatch(setLoader(true))
  const hook = renderHook(() => useHttpClient(), {wrapper: withStore(store)})
  return {sent, store, ...hook}
}

const alertOf = ({modalAlertMobile}: RootState) => modalAlertMobile.message

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'log').mockImplementation()
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

const tip = {name: 'WISHLIST'}
const theme = api.activeTheme('dark')

type Client = ReturnType<typeof open>['result']
type Address = typeof theme | ReturnType<typeof api.checkTip>

/** What the caller gets, or is thrown, once the time limit is over. */
const outcomeOf = async ({current}: Client, url: Address, rethrow: boolean) => {
  let outcome: unknown
  await act(async () => {
    const asked = current.sendRequest(url, 'GET', null, null, {}, false, true, rethrow)
    asked.then(got => (outcome = got)).catch(error => (outcome = error))
    await jest.advanceTimersByTimeAsync(10_000)
  })
  return outcome
}

// What happened, the answer, what the caller gets, the alert, and the failure for a caller that asks for it.
test.each<[string, Reply, unknown, string, string | null]>([
  ['an answer is given', answer(200, tip), tip, '', null],
  ['a missing record is given, too', answer(404, {notFound: true}), {notFound: true}, '', null],
  ["a refusal shows the server's words", answer(422, {message: 'Too long'}), undefined, 'Too long', 'Too long'],
  ['a refusal without words shows ours', answer(500, {}), undefined, 'Something went wrong!', ''],
  ['an endless request is given up', endless, undefined, 'Please try again later.', 'Aborted'],
  ['a lost connection is quiet on a phone', fails('Network request failed'), undefined, '', 'Network request failed'],
  ['a lost connection is quiet in a browser', fails('Failed to fetch'), undefined, '', 'Failed to fetch'],
  ['a page in place of an answer is quiet', answer(500, '<html>'), undefined, '', 'Unexpected token'],
  ['an empty answer is quiet', answer(200, ''), undefined, '', 'Unexpected end'],
])('%s', async (_, reply, given, alert, thrown) => {
  const {result, store} = open(reply)
  expect(await outcomeOf(result, api.checkTip('WISHLIST'), false)).toEqual(given)
  expect(alertOf(store.getState())).toBe(alert)
  // A failure lowers the busy layer of whoever raised it.
  expect(store.getState().loader.isLoading).toBe(!!given)
  expect(result.current.isLoading).toBe(false)

  const failure = {message: expect.stringContaining(thrown ?? '')}
  expect(await outcomeOf(result, api.checkTip('WISHLIST'), true)).toEqual(
    thrown === null ? given : expect.objectContaining(failure),
  )
})

test('nobody hears that a background request took too long', async () => {
  const {result, store} = open(endless)
  expect(await outcomeOf(result, theme, true)).toBeUndefined()
  expect(alertOf(store.getState())).toBe('')
})

test('refused fields are stored, and a popup is left to the caller without an alert', async () => {
  const errors = {email: ['This address is taken.']}
  const {result, store} = open(answer(422, {message: 'Sure?', popup: 'confirm', errors}))
  await act(() => expect(result.current.sendRequest(api.checkUser, 'POST', {email: 'a'})).rejects.toThrow('Sure?'))
  expect(store.getState().formErrors.data).toEqual(errors)
  expect(result.current.error).toEqual(errors)
  expect(alertOf(store.getState())).toBe('')
})

test.each([
  ['ends the sign-in', 401, 'mine', false],
  ['ends the sign-in with a page as its body, too', 403, 'mine', false],
  ['says nothing about somebody who signed in meanwhile', 401, 'theirs', true],
])('a refused token %s', async (_, status, tokenNow, isLoggedIn) => {
  const {result, store} = open(async () => {
    store.dispatch(authSuccess({id: 1}, {token: tokenNow}))
    return new Response('<html>', {status})
  })
  await act(async () => expect(await result.current.sendRequest(theme)).toBeUndefined())
  expect(store.getState().auth.isLoggedIn).toBe(isLoggedIn)
  expect(alertOf(store.getState())).toBe('')
})

test('a closed view cancels its reads, and its writes go on unheard', async () => {
  let refuse: (answer: Response) => void = () => {}
  const {result, store, unmount, sent} = open(signal =>
    sent.length === 1 ? endless(signal) : new Promise(resolve => (refuse = resolve)),
  )
  let answers: Promise<unknown>[] = []
  act(() => {
    answers = [result.current.sendRequest(theme), result.current.sendRequest(api.checkUser, 'POST', {email: 'a'})]
  })
  unmount()
  expect(await answers[0]).toBeUndefined()
  refuse(new Response('{"message":"No"}', {status: 422}))
  expect(await answers[1]).toBeUndefined()
  expect(alertOf(store.getState())).toBe('')
})

test.each<[string, object | undefined, RequestHeaders, object]>([
  ['a record as JSON', {a: 1}, {}, {Accept: 'application/json', 'Content-Type': 'application/json'}],
  ['a form with the type that the transport gives it', new FormData(), {}, {'Content-Type': undefined}],
  ["the caller's headers last", {}, {Accept: 'v3', 'App-Platform': 'ios'}, {Accept: 'v3', 'App-Platform': 'ios'}],
])('sends %s', async (_, body, headers, expected) => {
  const {result, sent} = open(answer(200, {}))
  await act(() => result.current.sendRequest(api.checkUser, 'POST', body, {phrase: 'a&b', brand: null}, headers))
  expect(sent[0]?.url).toMatch(/\?phrase=a%26b&brand=null$/)
  expect(sent[0]?.headers).toMatchObject({Authorization: 'Bearer mine', 'App-Version': '', telescope: 'false'})
  expect(sent[0]?.headers['PLUGIN-TOKEN']).toBeUndefined()
  for (const [name, value] of Object.entries(expected)) expect(sent[0]?.headers[name]).toBe(value)
})
