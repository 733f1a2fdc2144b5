import {choiceOf, onlyOne, wishOf, type AlertChoice} from './alertChoice'

test.each<[string, AlertChoice, object, object | undefined]>([
  ['a price below the current one', {mode: 'price', text: '12,50'}, {price: 40}, {below: 12.5}],
  ['not the current price', {mode: 'price', text: '40'}, {price: '40.00'}, undefined],
  ['unless the form allows it', {mode: 'price', text: '40'}, {price: 40, mayEqual: true}, {below: 40}],
  ['any price for what has none', {mode: 'price', text: '400'}, {}, {below: 400}],
  ['nothing for a word', {mode: 'price', text: 'cheap'}, {price: 40}, undefined],
  ['the stored price', {mode: 'price', stored: 30}, {price: 40}, {below: 30}],
  ['no stored price that was emptied', {mode: 'price', stored: 30, text: ''}, {price: 40}, undefined],
  ['the price alone, beside a percentage', {mode: 'price', text: '9', percent: '20'}, {price: 40}, {below: 9}],
  ['a percentage', {mode: 'percentage', text: '99', percent: 'any'}, {price: 40}, {below_percent: 'any'}],
  ['no percentage yet', {mode: 'percentage', text: '9'}, {price: 40}, undefined],
  ['no alert', {mode: 'none'}, {price: 40}, undefined],
])('asks for %s', (_, choice, limit, wish) => expect(wishOf(choice, limit)).toEqual(wish))

test.each([
  ['a price', {type: 'MONEY', below: '45.00'}, {mode: 'price', stored: 45}],
  ['a percentage', {type: 'PERCENT', below_percent: 30}, {mode: 'percentage', percent: '30'}],
  ['any fall', {type: 'PERCENT', below_percent: 'any'}, {mode: 'percentage', percent: 'any'}],
  ['any fall, as some alerts have it', {type: 'ANY_SALE', below_percent: 1}, {mode: 'percentage', percent: 'any'}],
  ['an unknown percentage', {type: 'PERCENT', below_percent: 35}, {mode: 'percentage', percent: undefined}],
  ['no alert', undefined, {mode: 'price'}],
])('a form opens with %s', (_, alert, choice) => expect(choiceOf(alert)).toEqual(choice))

test('where only one of them counts, a choice empties the other', () => {
  const typed = onlyOne({mode: 'percentage', percent: '20'}, {text: '5'})
  expect(typed).toEqual({mode: 'price', text: '5'})
  expect(onlyOne(typed, {mode: 'price'})).toEqual(typed)
  expect(onlyOne(typed, {mode: 'percentage', percent: '30'})).toEqual({mode: 'percentage', percent: '30'})
  expect(onlyOne(typed, {mode: 'none'})).toEqual({mode: 'none'})
})
