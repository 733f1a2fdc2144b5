import {detailsViewType, isHouseAccount, rowPrice, rowViewType} from './rules'

test.each([
  ['a line total with its decimals', {sum_price: '12.5', price: 10}, '12.50'],
  ['the price where the total is 0', {sum_price: 0, price: 12}, 12],
  ['the next amount that is one', {price: 0, items_price: '', sub_total: '7'}, '7'],
  ['nothing', {price: null as never}, undefined],
])('a row shows %s', (_, line, price) => expect(rowPrice(line)).toBe(price))

test.each([
  ['VESK', true],
  ['Kestrow', true],
  ['vesk.fan', false],
  [undefined, false],
])('%s is the shop itself: %s', (username, isHouse) => expect(isHouseAccount({seller: {username}})).toBe(isHouse))

const swap = {type: 'SWOP', sender: {username: 'tom'}}
test('in a list the record tells the role, on its page the list that opened it', () => {
  expect(rowViewType('ada', 'swap', swap)).toBe('REQUEST')
  expect(detailsViewType('ada', 'swap', swap, 'OFFER')).toBe('OFFER')
  expect(detailsViewType('ada', 'swap', swap)).toBeUndefined()
  expect(detailsViewType('ada', 'swap', {type: 'REQUESTS_GROUP'}, 'OFFER')).toBeUndefined()
  expect(detailsViewType('ada', 'resell', {buyer: {username: 'ada'}})).toBe('BOUGHT')
})
