import {loadPhones} from '@/lib/phones'
import * as v from './validate'

beforeAll(async () => {
  jest.useFakeTimers({now: new Date(2026, 4, 20)})
  await loadPhones()
})

test.each<[string, v.Validator[], string | boolean | undefined, boolean]>([
  ['no rules accept anything', [], '', true],
  ['every rule must pass', [v.VALIDATOR_REQUIRE(), v.VALIDATOR_EMAIL()], 'me', false],
  ['an unknown rule asks for nothing', [{type: 'COLOUR'}], '', true],
  ['blanks are not a value', [v.VALIDATOR_REQUIRE()], '  ', false],
  ['a missing value is empty', [v.VALIDATOR_REQUIRE()], undefined, false],
  ['blanks do not lengthen', [v.VALIDATOR_MINLENGTH(3)], ' ab ', false],
  ['blanks do not make too long', [v.VALIDATOR_MAXLENGTH(2)], ' ab ', true],
  ['an exact length', [v.VALIDATOR_LENGTH(6)], '12345', false],
  ['an empty value is 0', [v.VALIDATOR_MIN(0)], '', true],
  ['letters are no number', [v.VALIDATOR_MIN(1)], 'abc', false],
  ['an upper bound', [v.VALIDATOR_MAX(10)], '11', false],
  ['more than zero by its beginning', [v.VALIDATOR_GREATER_THAN_ZERO()], '3 pairs', true],
  ['a fraction is more than zero', [v.VALIDATOR_GREATER_THAN_ZERO()], '0.5', true],
  ['zero is not more than zero', [v.VALIDATOR_GREATER_THAN_ZERO()], '0', false],
  ['an address', [v.VALIDATOR_EMAIL()], 'marta@example.test', true],
  ['an address with a leading blank', [v.VALIDATOR_EMAIL()], ' marta@example.test', false],
  ['an address without a full stop', [v.VALIDATOR_EMAIL()], 'marta@example', false],
  ['equal means to the last blank', [v.VALIDATOR_EQUAL('secret')], 'secret ', false],
  ['a text equals its number', [v.VALIDATOR_EQUAL(5)], '5.0', true],
  ['a card with blanks', [v.VALIDATOR_CREDIT_CARD()], '4242 4242 4242 4242', true],
  ['a card with a slip', [v.VALIDATOR_CREDIT_CARD()], '4242 4242 4242 4243', false],
  ['four digits on the back', [v.VALIDATOR_CREDIT_CVV()], '1234', true],
  ['five digits on the back', [v.VALIDATOR_CREDIT_CVV()], '12345', false],
  ['a card of this month', [v.VALIDATOR_CREDIT_EXPIRE()], '05/26', true],
  ['a card of next year', [v.VALIDATOR_CREDIT_EXPIRE()], '01/27', true],
  ['a card of last month', [v.VALIDATOR_CREDIT_EXPIRE()], '04/26', false],
  ['a card of last year', [v.VALIDATOR_CREDIT_EXPIRE()], '12/25', false],
  ['a month that does not exist', [v.VALIDATOR_CREDIT_EXPIRE()], '13/27', false],
  ['a ticked box', [v.VALIDATOR_REQUIRE_CHECKBOX()], true, true],
  ['a box left empty', [v.VALIDATOR_REQUIRE_CHECKBOX()], false, false],
])('%s', (_, rules, value, isValid) => expect(v.validate(value, rules)).toBe(isValid))

test.each([
  ['a whole number needs no country', '+447911123456', undefined, undefined, true],
  ['a number without its country', '07911123456', undefined, undefined, false],
  ['a number of its country', '07911123456', undefined, 'GB', true],
  ['with the prefix, the length is enough', '+440000000000', '+44', 'GB', true],
  ['without the prefix, it is not', '+440000000000', undefined, 'GB', false],
  ['too short', '+4479', '+44', 'GB', false],
])('a phone number: %s', (_, value, prefix, country, isValid) =>
  expect(v.validate(value, [v.VALIDATOR_PHONE()], prefix, country)).toBe(isValid),
)
