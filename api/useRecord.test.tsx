import {act, renderHook, waitFor} from '@testing-library/react-native'

import {withStore} from '@/testing/withStore'
import type {WardrobeItem} from './records/wardrobe'
import {api} from './table'
import {useRecord} from './useRecord'

afterEach(() => jest.restoreAllMocks())

/** Answers are given by hand, in any order; a text stands for a page in place of data. */
const show = (isPrivate?: boolean) => {
  const answers: ((status: number, body: object | string) => Promise<void>)[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    () =>
      new Promise(done => {
        answers.push((status, body) =>
          act(async () => done(new Response(typeof body === 'string' ? body : JSON.stringify(body), {status}))),
        )
      }),
  )
  const view = renderHook(({id}: {id: number}) => useRecord(api.singleProduct(id), {isPrivate}), {
    initialProps: {id: 1},
    wrapper: withStore(),
  })
  const asked = async (count: number) => waitFor(() => expect(answers).toHaveLength(count))
  return {...view, answers, asked}
}

test('what is shown stays until another one comes, and late answers to an old question are dropped', async () => {
  const {result, rerender, answers, asked} = show()
  await asked(1)
  await answers[0]!(200, {id: 1})
  expect(result.current).toMatchObject({record: {id: 1}, isLoading: false})
  rerender({id: 2})
  rerender({id: 3})
  await asked(3)
  expect(result.current).toMatchObject({record: {id: 1}, isLoading: true})
  await answers[2]!(200, {id: 3})
  await answers[1]!(200, {id: 2})
  expect(result.current).toMatchObject({record: {id: 3}, isLoading: false})
})

test.each([
  ['a server that fails', 500, {}, false],
  ['a refusal with words', 403, {message: 'This one is private.'}, false],
  ['an address that is missed on the way to the server', 404, '<h1>Not Found</h1>', false],
  ['a record that is gone', 404, {message: 'This board does not exist.'}, true],
  ['one that is gone with the status of a success', 200, {notFound: true}, true],
])('%s is told apart, and can be asked again', async (_, status, body, isMissing) => {
  const {result, answers, asked} = show()
  await asked(1)
  await answers[0]!(status, body)
  expect(result.current).toMatchObject({
    hasFailed: true,
    isMissing,
    message: typeof body === 'object' && 'message' in body ? body.message : undefined,
  })
  act(() => void result.current.reload())
  await asked(2)
  await answers[1]!(200, {id: 1})
  expect(result.current).toMatchObject({record: {id: 1}, hasFailed: false, isMissing: false, message: undefined})
})

test.each([
  ['stays with the form below it', false, {id: 1}],
  ['leaves nothing to see where it is private', true, undefined],
])('a record that is no longer there %s', async (_, isPrivate, record) => {
  const {result, answers, asked} = show(isPrivate)
  await asked(1)
  await answers[0]!(200, {id: 1})
  for (const [index, status] of [404, 500].entries()) {
    act(() => void result.current.reload())
    await asked(index + 2)
    await answers[index + 1]!(status, {})
    expect(result.current).toMatchObject({hasFailed: true, isMissing: status === 404})
    expect(result.current.record).toEqual(record)
  }
})

test('a change is made to the record on show, and a late one never to the next', async () => {
  const {result, rerender, answers, asked} = show()
  await asked(1)
  const change = (item: WardrobeItem) => ({...item, name: `${item.name}!`})
  act(() => result.current.setRecord(change))
  await answers[0]!(200, {id: 1, name: 'Coat'})
  const {setRecord} = result.current
  act(() => {
    setRecord(change)
    setRecord(change)
  })
  expect(result.current.record).toEqual({id: 1, name: 'Coat!!'})
  rerender({id: 2})
  await asked(2)
  await answers[1]!(200, {id: 2, name: 'Hat'})
  act(() => setRecord(change))
  expect(result.current.record).toEqual({id: 2, name: 'Hat'})
})

test('of two answers about the same record the one that was asked for last stays', async () => {
  const {result, answers, asked} = show()
  await asked(1)
  act(() => void result.current.reload())
  await asked(2)
  await answers[1]!(200, {id: 1, name: 'New'})
  await answers[0]!(200, {id: 1, name: 'Old'})
  expect(result.current.record).toMatchObject({name: 'New'})
})

test('an answer that is older than a change of the record does not undo it', async () => {
  const {result, answers, asked} = show()
  await asked(1)
  await answers[0]!(200, {id: 1, name: 'Coat'})
  act(() => void result.current.reload())
  await asked(2)
  act(() => result.current.setRecord(item => ({...item, name: 'Hat'})))
  await asked(3)
  await answers[1]!(200, {id: 1, name: 'Coat'})
  expect(result.current.record).toMatchObject({name: 'Hat'})
  await answers[2]!(200, {id: 1, name: 'Hat'})
  expect(result.current).toMatchObject({record: {name: 'Hat'}, isLoading: false})
})
