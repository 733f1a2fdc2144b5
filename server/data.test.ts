import {data, later, newId, reset} from './data'

/** Spoils every text, number and list below a record. */
const spoil = (record: object) => {
  if (record instanceof Map) record.clear()
  for (const [key, value] of Object.entries(record)) {
    if (typeof value === 'object' && value) spoil(value as object)
    else Object.assign(record, {[key]: 'spoilt'})
  }
  if (Array.isArray(record)) record.push('spoilt')
}

test('a reset brings back all of the first day, whatever has been changed', () => {
  jest.useFakeTimers()
  reset()
  const asTexts = () =>
    Object.entries(data).map(([name, all]) => [name, JSON.stringify(all instanceof Map ? [...all] : all)])
  const before = asTexts()
  spoil(data)
  expect(asTexts()).not.toEqual(before)
  reset()
  const changed = asTexts().filter(([, text], at) => text !== before[at]![1])
  expect(changed.map(([name]) => name)).toEqual([])
})

test('no record of the first day has the id of a new one', () => {
  reset()
  const ids = [...JSON.stringify(data).matchAll(/"id":(\d+)/g)].map(([, id]) => Number(id))
  expect(newId()).toBeGreaterThan(Math.max(...ids))
  expect(newId()).not.toBe(newId())
})

test('what was to happen later is forgotten by a reset', () => {
  jest.useFakeTimers()
  const happened = jest.fn()
  later(3000, happened)
  reset()
  later(2000, () => happened('after'))
  jest.advanceTimersByTime(5000)
  expect(happened.mock.calls).toEqual([['after']])
})
