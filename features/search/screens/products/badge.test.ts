import {badgeOf, type FoundProduct} from './badge'

test.each<[Partial<FoundProduct>, string | undefined]>([
  [{type: 'ITEM', feature: 'Resell & Swap'}, 'BUY | SWAP'],
  [{type: 'ITEM', feature: 'RESELL', bought: 1}, 'SOLD'],
  [{type: 'ITEM', bought: true}, 'SOLD'],
  [{type: 'ITEM'}, undefined],
  [{type: 'FEED_ITEM', feature: 'Resell & new'}, 'Resell & new'],
  [{type: 'FEED_ITEM', feature: 'New', bought: 1}, 'SOLD'],
  [{type: 'FEED_ITEM', bought: 1}, undefined],
  [{type: 'GOOGLE_ITEM', feature: 'New', bought: 1}, undefined],
])('%j says %s', (item, text) => {
  expect(badgeOf({id: 1, ...item})?.text).toBe(text)
})
