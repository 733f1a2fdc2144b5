import {loadPhones, readNumber, wholeNumber} from './phones'

beforeAll(loadPhones)

test.each([
  ['the calling code comes first', '7911 123456', 'GB', '+447911123456'],
  ['a leading zero goes', '07911 123456', 'GB', '+447911123456'],
  ['a calling code that is there already is not doubled', '447911123456', 'GB', '+447911123456'],
  ['an unfinished number stays as typed', '791', 'GB', '+44791'],
  ['a leading zero goes while one types', '0791', 'GB', '+44791'],
  ['a number of another country', '+49 30 123456', 'GB', '+4930123456'],
  ['nothing typed is no number', '', 'US', ''],
] as const)('%s', (_, typed, country, number) => expect(wholeNumber(typed, country)).toBe(number))

test.each([
  ['48501234567', {country: 'PL', digits: '501234567'}],
  ['+44 7911 123456', {country: 'GB', digits: '7911123456'}],
  ['16135551234', {country: 'CA', digits: '6135551234'}],
  ['7911123456', undefined],
])('the stored number %s is read as one of its country', async (stored, number) =>
  expect(readNumber(await loadPhones(), stored)).toEqual(number),
)
