import {shownPrices} from './shownPrices'

test.each([
  ['a price alone', {price: 30}, [{text: '£30', isOld: false}]],
  [
    'a reduced one before the old one',
    {price: 30, sale_price: 20},
    [
      {text: '£20', isReduced: true},
      {text: '£30', isOld: true},
    ],
  ],
  ['a reduced one alone', {price: 0, sale_price: 20}, [{text: '£20'}]],
  ['nothing reduced by 0', {price: '12.50', sale_price: 0, currency: 'EUR'}, [{text: 'EUR12.50', isOld: false}]],
  ['no price', {}, []],
])('%s', (_, prices, shown) => {
  expect(shownPrices({type: 'ITEM', id: 1, ...prices})).toEqual(shown)
})
