import type {CheckoutCarrier} from '@/api/records/checkout'
import {carriersOf, choose, firstOf, type ChosenDelivery} from './deliveryChoice'

const field = (name: string, ...keys: string[]) => ({
  name,
  type: 'select' as const,
  values: Object.fromEntries(keys.map(key => [key, key])),
})
const way = (id: number, ...sender_form: CheckoutCarrier['sender_form'] & object): CheckoutCarrier => ({
  id,
  name: `Way ${id}`,
  price: 1,
  currency: 'GBP',
  sender_form,
})
const post = way(1, field('packages_qty', '10', '2', 'a'), field('weight', 'S', 'M'))
const person = way(2)

const press = (...presses: (CheckoutCarrier | ChosenDelivery)[]) =>
  carriersOf(
    presses.reduce<readonly ChosenDelivery[]>((chosen, one) => {
      const pressed = 'price' in one ? firstOf(one) : one
      return pressed ? choose(chosen, pressed) : chosen
    }, []),
  )
const medium = {id: 1, value: 'M', name: 'weight'}

test.each([
  ['a way takes its first option, by the order of keys', [post], [{id: 1, form: {packages_qty: '2'}}]],
  ['a second press takes it out', [post, post], []],
  ['a way without a form is its id alone', [person], [{id: 2}]],
  ['and goes with the second press', [person, person], []],
  ['another option moves the way to the end', [post, person, medium], [{id: 2}, {id: 1, form: {weight: 'M'}}]],
  ['the chosen option takes the way out', [medium, medium], []],
  ['the way itself leads back to its first option', [medium, post], [{id: 1, form: {packages_qty: '2'}}]],
  ['a field without options chooses nothing', [way(3, field('size'))], []],
])('%s', (_, presses, chosen) => {
  expect(press(...presses)).toEqual(chosen)
})
