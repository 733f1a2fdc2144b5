import type {SignedIn} from '@/api/records/auth'
import {listen} from '@/server/app'

let server: Awaited<ReturnType<typeof listen>>
beforeAll(async () => {
  server = await listen(0)
})
afterEach(() => void jest.useRealTimers())
beforeEach(() => fetch(`${server.url}/demo/reset`, {method: 'POST'}))
afterAll(() => server.close())

export const address = () => server.url

/** Asks a local server that is fresh for each test. A text goes out as it is, anything else as JSON. */
export const call = async (method: string, path: string, body?: unknown, token?: string) => {
  const answer = await fetch(`${server.url}/${path}`, {
    method,
    headers: {'Content-Type': 'application/json', ...(token && {Authorization: `Bearer ${token}`})},
    body: typeof body === 'string' ? body : JSON.stringify(body),
  })
  return {status: answer.status, data: (await answer.json()) as unknown}
}

export const signIn = (login: string, password = 'wardrobe1') => call('POST', 'api/core/signin', {login, password})

export const tokenOf = async (login: string) => ((await signIn(login)).data as SignedIn).access_data.token

/** What the server does later then waits for `jest.advanceTimersByTime`; it still answers. */
export const stopClocks = () =>
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance']})
