import {productBadge} from './productBadge'

test.each([
  ['a thing for sale or swap', {type: 'ITEM', feature: 'Resell & Swap'}, 'BUY | SWAP'],
  ['a thing that is sold', {type: 'ITEM', feature: 'RESELL', bought: 1}, 'SOLD'],
  ['a sold thing that nobody offers any more', {type: 'ITEM', bought: true}, 'SOLD'],
  ['a thing that nobody offers', {type: 'ITEM'}, undefined],
  ["a shop's product", {type: 'FEED_ITEM', feature: 'Resell & new'}, 'Resell & new'],
  ["a shop's product that is sold out", {type: 'FEED_ITEM', feature: 'New', bought: 1}, 'SOLD'],
  ["a shop's product without a label", {type: 'FEED_ITEM', bought: 1}, undefined],
  ['a product from elsewhere', {type: 'GOOGLE_ITEM', feature: 'New', bought: 1}, undefined],
] as const)('%s', (_, product, badge) => expect(productBadge(product)).toBe(badge))
