import {config} from '@/platform/config'
import {handleActivityNavigationBasedOnUrl} from './activityLink'

test.each([
  ['User/username/gia/id/7', [['UserPublicProfileScreen', {username: 'gia', id: '7'}]]],
  ['User/username', [['UserPublicProfileScreen', {username: ''}]]],
  ['Orde/id/42', [['OrderDetailsScreen', {orderId: '42', orderType: 'resell'}]]],
  ['Comm/id/7/item_type/Item/item_id/9', [['ProductDetailsScreen', {productId: '9', notifiableId: '7'}]]],
  ['Comm/id/7/item_type/Post/item_id/9', []],
  ['Order/id/42', []],
])('the notification link %s', (path, opened) => {
  const navigate = jest.fn()
  jest.spyOn(console, 'log').mockImplementation()
  handleActivityNavigationBasedOnUrl(`${config.coreUrl}/activity/${path}`, navigate)
  expect(navigate.mock.calls).toEqual(opened)
})
