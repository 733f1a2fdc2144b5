import {formatDate} from './expiry'

test.each([
  ['a time without a zone is that of the device', '2024-03-22 00:00:00', '22nd March 2024'],
  ['the teens have no endings of their own', '2024-11-11 23:59:59', '11th November 2024'],
  ['what is no date says nothing', 'soon', ''],
  ['nor does nothing', null, ''],
])('%s', (_, date, text) => {
  expect(formatDate(date)).toBe(text)
})
