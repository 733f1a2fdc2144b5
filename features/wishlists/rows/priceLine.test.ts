import {alertLine, priceLine} from './priceLine'

const skirt = {id: 1, price: 100, sale_price: 90, price_currency: '£'}
const alert = {first_price: 80, below: 60}

test.each([
  ['what is to be paid', priceLine(skirt), {price: '£90'}],
  ['the price, where nothing is off', priceLine({...skirt, sale_price: null}), {price: '£100'}],
  ['the same while the user waits', priceLine(skirt, {...alert, status: 0}), {price: '£90'}],
  ['a reached price', priceLine(skirt, {...alert, status: 1}), {price: '£80', target: '£60', isStruck: true}],
  ['any fall', priceLine(skirt, {status: 1, first_price: 80}), {price: '£80'}],
  ['an alert', alertLine(skirt, alert), {price: '£80', target: '£60'}],
  ['an alert on any fall', alertLine(skirt, {first_price: 80, below: null}), {price: '£80', target: undefined}],
])('a tile shows %s', (_, line, shown) => expect(line).toEqual(shown))
