import {badgeOf} from './badge'

test.each([
  ['a thing for sale or swap', {type: 'ITEM', feature: 'Resell&Swap'}, 'BUY|SWAP'],
  ['a thing that is sold', {type: 'ITEM', feature: 'RESELL', bought: true}, 'SOLD'],
  ['a thing that nobody offers', {type: 'ITEM'}, undefined],
  ['a product of a shop', {type: 'FEED_ITEM', feature: 'New in'}, 'NEW IN'],
  ['a sold product without a badge of its own', {type: 'FEED_ITEM', bought: true}, undefined],
  ['a product from elsewhere', {type: 'EXTERNAL_PRODUCT', feature: 'New'}, undefined],
] as const)('%s', (_, product, badge) => expect(badgeOf(product)).toBe(badge))
