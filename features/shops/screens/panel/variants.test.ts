import {coloursOf, shownOf, withVariants, type Known} from './variants'

const none: Known = {info: {id: 1, name: 'Coat', price: 120, sale_price: 95}, variants: []}
const black = {id: 1, link: '/black', color: 'Black'}
const green = {id: 2, link: '/green', color: 'Green', price: 110, name: ''}

test.each([
  ['the main one is chosen', [black, {...green, main: true}], 2, 1],
  ['the only one is chosen, main or not', [black], 1, 0],
  ['one page is one variant', [{...black, main: true}, black, green], 2, 0],
  ['without a main one none is chosen', [black, green], 2, undefined],
])('of the colours that come, %s', (_, loaded, count, chosen) => {
  const known = withVariants(none, loaded, true)
  expect([known.variants.length, known.chosen]).toEqual([count, chosen])
})

test('a colour is filled up with what is known of the product, but keeps its own price', () => {
  const known = {...none, variants: [black, green]}
  expect(shownOf({...known, chosen: 0})).toMatchObject({name: 'Coat', color: 'Black', price: 120, sale_price: 95})
  expect(shownOf({...known, chosen: 1})).toMatchObject({name: 'Coat', price: 110, sale_price: undefined})
})

test('colours without a name are told apart by their hex value or picture', () => {
  const hex = {color_hex: '#111111'}
  expect(coloursOf([black, hex, {color_image: 'a.png'}, {...hex, link: '/x'}, {color_hex: '#222222'}, {}])).toEqual([
    0, 1, 2, 4,
  ])
})
