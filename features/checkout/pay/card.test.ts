import {cardFields, noCard, payingCard} from './card'

const full = {cardName: 'Kay', cardNumber: '4242424242424242', cardExpMonth: '1', cardExpYear: '2031', cardCvv: '123'}
const sent = {
  'method_data[remember]': '0',
  'method_data[name]': 'Kay',
  'method_data[number]': '4242424242424242',
  'method_data[exp_month]': '1',
  'method_data[exp_year]': '2031',
  'method_data[cvc]': '123',
}

test.each([
  ['a full form wins over a saved card', 'stripe', full, 7, sent],
  ['an empty form leaves it to the saved card', 'stripe', noCard, 7, {'method_data[card_id]': 7}],
  ['an emptied field counts as empty', 'stripe', {...full, cardCvv: ' '}, 7, undefined],
  ['one field of five is no card', 'stripe', {...noCard, cardName: 'Kay'}, 7, undefined],
  ['nothing typed and nothing saved', 'stripe', noCard, undefined, undefined],
  ['PayPal needs no card', 'paypal', noCard, undefined, {'method_data[card_id]': ''}],
])('%s', (_, method, typed, savedId, expected) => {
  const card = payingCard(method, typed, savedId)
  expect(card && cardFields(card)).toEqual(expected)
})
