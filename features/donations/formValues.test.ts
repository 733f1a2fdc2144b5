import type {FormRow} from '@/api/records/checkout'
import {formFields, isReady, startValues} from './formValues'
import type {Kind} from './kinds'

const row = (name: string, value?: string | number | null): FormRow => ({name, type: 'input', value})

test.each<[name: string, kind: Kind, rows: FormRow[], email: string | undefined, sent: object, isReady: boolean]>([
  ['a donation sends the e-mail address unasked', 'donation', [row('phone')], 'a@b.c', {'form[email]': 'a@b.c'}, true],
  ['a form without rows can be sent empty', 'donation', [], undefined, {}, true],
  ['a form with rows cannot', 'donation', [row('phone')], undefined, {}, false],
  [
    'an order opens as it was',
    'donation',
    [row('phone', '44'), row('packages_qty', 3)],
    undefined,
    {'form[phone]': '44', 'form[packages_qty]': 3},
    true,
  ],
  [
    'every field of an upcycling order must be filled',
    'upcycle',
    [row('phone', null), row('packages_qty')],
    'a@b.c',
    {'form[phone]': '', 'form[packages_qty]': 1},
    false,
  ],
])('%s', (_, kind, rows, email, sent, ready) => {
  const values = startValues(kind, rows, email)
  expect(formFields(values)).toEqual(sent)
  expect(isReady(rows, values)).toBe(ready)
})

test('consent travels as a number', () =>
  expect(formFields({consent_email: {value: false, isValid: true}})).toEqual({'form[consent_email]': 0}))
