import type {FormRow} from '@/api/records/checkout'
import {formFields, isReady, startValues} from './formValues'

const row = (name: string, value?: string | number | null): FormRow => ({name, type: 'input', value})

test.each<
  [name: string, mustBeFull: boolean, rows: FormRow[], email: string | undefined, sent: object, isReady: boolean]
>([
  [
    'a form that may have gaps sends the e-mail address unasked',
    false,
    [row('phone')],
    'a@b.c',
    {'form[email]': 'a@b.c'},
    true,
  ],
  ['a form without rows can be sent empty', false, [], undefined, {}, true],
  ['a form with rows cannot', false, [row('phone')], undefined, {}, false],
  [
    'an order opens as it was',
    false,
    [row('phone', '44'), row('packages_qty', 3)],
    undefined,
    {'form[phone]': '44', 'form[packages_qty]': 3},
    true,
  ],
  [
    'every field of one that must be full counts',
    true,
    [row('phone', null), row('packages_qty')],
    'a@b.c',
    {'form[phone]': '', 'form[packages_qty]': 1},
    false,
  ],
])('%s', (_, mustBeFull, rows, email, sent, ready) => {
  const values = startValues(rows, mustBeFull, email)
  expect(formFields(values)).toEqual(sent)
  expect(isReady(rows, values)).toBe(ready)
})

test('consent travels as a number', () =>
  expect(formFields({consent_email: {value: false, isValid: true}})).toEqual({'form[consent_email]': 0}))
