import {formatTimeAgo} from './dates'

const now = Date.parse('2026-03-20T12:00:00Z')
const before = (days: number, hours = 0) => new Date(now - (days * 24 + hours) * 3_600_000).toISOString()
const german = (text: string) => ({today: 'heute', 'days ago': 'Tage her', 'w. ago': 'Wo. her'})[text] ?? ''

beforeAll(() => void jest.useFakeTimers({now}))
afterAll(() => void jest.useRealTimers())

test.each([
  ['in the future', before(-1), 'heute'],
  ['23 hours', before(0, 23), 'heute'],
  ['24 hours', before(1), '1 Tage her'],
  ['6 days, 23 hours', before(6, 23), '6 Tage her'],
  ['7 days', before(7), '1 Wo. her'],
  ['13 days', before(13), '1 Wo. her'],
  ['a year', before(365), '52 Wo. her'],
  ['no date', undefined, ''],
  ['an unreadable date', 'soon', ''],
])('%s', (_, date, age) => expect(formatTimeAgo(date, german)).toBe(age))
