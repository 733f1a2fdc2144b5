import type {PriceAlertEntry} from '@/api/records/wishlists'
import {alertedEntry} from './alertedEntry'

const target = {id: 7}
const entry: PriceAlertEntry = {
  id: 1,
  wishlist_item_id: 1,
  status: 1,
  type: 'MONEY',
  first_price: '50.00',
  below: 45,
  target,
  product: target,
  wishlist: {status: 1},
}

test.each([
  ['a price is the target', {type: 'MONEY', below: 12.5}, {type: 'MONEY', below: '12.50', status: 1}],
  ['a percentage is taken from the first price', {type: 'PERCENT', below_percent: '20'}, {below: '40.00'}],
  ['any fall has no target', {type: 'PERCENT', below_percent: 'any'}, {below: undefined, below_percent: 'any'}],
] as const)('%s', (_, alert, changed) => expect(alertedEntry(entry, alert)).toMatchObject(changed))
