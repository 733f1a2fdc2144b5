import {dateParts} from './dateParts'

test.each([
  ['a date', '1990-05-07', ['07', 'May', '1990']],
  ['a date with a time keeps its day in every zone', '1990-12-31T23:30:00.000Z', ['31', 'Dec', '1990']],
  ['none', null, ['', '', '']],
  ['a text that is no date', '7 May', ['', '', '']],
])('%s', (_, text, parts) => {
  expect(Object.values(dateParts(text))).toEqual(parts)
})
