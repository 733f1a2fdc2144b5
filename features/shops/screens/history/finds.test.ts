import {inBasket, pickedOf, productsOf, toggled, withoutPicks, withSeen, type Finds} from './finds'

const shop = 'https://shop.example.test'
const coat = {url: `${shop}/coat`, title: 'Coat', priceNormal: 120, pricePromo: 95, currency: 'GBP'}
const hat = {url: `${shop}/hat`, title: 'Hat', image: `${shop}/hat.png`, priceNormal: 20}
const seen = [coat, hat].reduce<Finds>(withSeen, [])
const names = (finds: Finds) => finds.map(({name, isPicked}) => (isPicked ? `${name} ✓` : name))

test.each<[string, Parameters<typeof withSeen>[1], string[]]>([
  ['a new product stands in front', {url: `${shop}/bag`, title: 'Bag'}, ['Bag', 'Hat', 'Coat ✓']],
  ['one that comes again takes its tick along', {...coat, title: 'Wool coat'}, ['Wool coat ✓', 'Hat']],
  ['a title that is there already is no news', {...coat, url: `${shop}/coat?from=mail`}, ['Hat', 'Coat ✓']],
  ['what has no page is left out', {title: 'Bag'}, ['Hat', 'Coat ✓']],
])('of the products seen, %s', (_, product, expected) => {
  expect(names(withSeen(toggled(seen, coat.url), product))).toEqual(expected)
})

test('a basket of six is picked whole, but no sixth can be picked by hand', () => {
  const line = {url: null, image: null, price: 5, sale_price: null, currency: null}
  const basket = inBasket(['a', 'b', 'c', 'd', 'e', 'f'].map((name, id) => ({...line, name, id, selected: true})))
  expect(pickedOf(basket)).toHaveLength(6)
  const five = toggled(basket, '0')
  expect(pickedOf(five)).toHaveLength(5)
  expect(toggled(five, '0')).toEqual(five)
  expect(pickedOf(toggled(toggled(five, '1'), '0'))).toHaveLength(5)
  expect(pickedOf(withoutPicks(basket))).toEqual([])
})

test('products name both prices as numbers, and say where a picture is missing', () => {
  const [first, second] = seen
  expect(
    productsOf([
      {...first!, price: '20.000'},
      {...second!, price: '1,240.00'},
    ]),
  ).toEqual([
    {name: 'Hat', price: 20, state_id: '1', images: [hat.image], url: hat.url},
    {name: 'Coat', price: 1240, final_price: 95, currency: 'GBP', state_id: '1', images: [null], url: coat.url},
  ])
})
