import {act, renderHook, waitFor} from '@testing-library/react-native'

import type {Consents} from '@/api/records/auth'
import {openStore} from '@/store'
import {authSuccess} from '@/store/auth'
import {withNavigation} from '@/testing/withStore'
import {useConsents} from './useConsents'

const open = (store = openStore()) => renderHook(useConsents, {wrapper: withNavigation(store)})

const start: Consents = {
  email_notifications: true,
  push_notifications: true,
  marketing_communication: false,
  geolocation: false,
}

beforeEach(() => jest.spyOn(console, 'log').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('each press is sent once, after the last one was answered, and a refused one goes back', async () => {
  const sent: Consents[] = []
  const answers: ((status: number) => void)[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation((_, request) => {
    if (request?.method === 'GET') return Promise.resolve(new Response(JSON.stringify(start)))
    sent.push(JSON.parse(String(request!.body)) as Consents)
    return new Promise(resolve => answers.push(status => resolve(new Response('{"status":"success"}', {status}))))
  })
  const {result} = open()
  await waitFor(() => expect(result.current.consents.record).toEqual(start))

  act(() => result.current.toggle('geolocation'))
  act(() => result.current.toggle('marketing_communication'))
  expect(result.current.consents.record).toMatchObject({geolocation: true, marketing_communication: true})
  await waitFor(() => expect(sent).toEqual([{...start, geolocation: true}]))
  await act(async () => answers[0]!(422))
  await waitFor(() => expect(sent).toHaveLength(2))
  expect(sent[1]).toEqual({...start, marketing_communication: true})
  await act(async () => answers[1]!(200))
  await waitFor(() => expect(result.current.consents.record).toEqual({...start, marketing_communication: true}))
})

test('a consent withdrawn by a press whose view has gone is not given again by the next one', async () => {
  let held: Consents = {...start, marketing_communication: true}
  const answers: (() => void)[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
    if (request?.method === 'GET') return new Response(JSON.stringify(held))
    const sent = JSON.parse(String(request!.body)) as Consents
    await new Promise<void>(resolve => answers.push(resolve))
    held = sent
    return new Response('{"status":"success"}')
  })
  const first = open()
  await waitFor(() => expect(first.result.current.consents.record).toEqual(held))
  act(() => first.result.current.toggle('marketing_communication'))
  await waitFor(() => expect(answers).toHaveLength(1))
  first.unmount()

  const second = open()
  await waitFor(() => expect(second.result.current.consents.record).toEqual(held))
  await act(async () => answers[0]!())
  await waitFor(() => expect(second.result.current.consents.record?.marketing_communication).toBe(false))
  act(() => second.result.current.toggle('geolocation'))
  await waitFor(() => expect(answers).toHaveLength(2))
  await act(async () => answers[1]!())
  await waitFor(() => expect(held).toEqual({...start, geolocation: true}))
})

test('a change that waits is dropped when somebody else signs in', async () => {
  const answers: (() => void)[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
    if (request?.method === 'GET') return new Response(JSON.stringify(start))
    await new Promise<void>(resolve => answers.push(resolve))
    return new Response('{"status":"success"}')
  })
  const store = openStore()
  store.dispatch(authSuccess({id: 1}, {token: 'mine'}))
  const {result} = open(store)
  await waitFor(() => expect(result.current.consents.record).toEqual(start))
  act(() => result.current.toggle('geolocation'))
  act(() => result.current.toggle('marketing_communication'))
  await waitFor(() => expect(answers).toHaveLength(1))
  await act(async () => void store.dispatch(authSuccess({id: 2}, {token: 'theirs'})))
  await act(async () => answers[0]!())
  await waitFor(() => expect(result.current.consents.record).toEqual(start))
  expect(answers).toHaveLength(1)
})
