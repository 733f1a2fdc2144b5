import {fits} from './fits'

afterEach(() => void jest.useRealTimers())

test.each([
  ['username', 'abc', true],
  ['username', ' ab ', false],
  ['email', 'a@b.test', true],
  ['email', 'a@b', false],
  ['password', '123456', true],
  ['password', '12345', false],
] as const)('%s "%s"', (field, text, expected) => expect(fits[field](text)).toBe(expected))

test.each([
  ['the thirteenth birthday', '2025-03-14', '2012-03-14', true],
  ['the day before it', '2025-03-13', '2012-03-14', false],
  ['born on a leap day, on the last of February', '2025-02-28', '2012-02-29', false],
  ['born on a leap day, the day after', '2025-03-01', '2012-02-29', true],
])('%s', (_, today, born, expected) => {
  jest.useFakeTimers({now: new Date(`${today}T12:00`)})
  expect(fits.date_of_birth(born)).toBe(expected)
})
