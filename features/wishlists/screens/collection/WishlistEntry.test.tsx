import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {withNavigation} from '@/testing/withStore'
import {tellMarks} from '../../marks'
import {WishlistEntry} from './WishlistEntry'

test('a wishlist shows a new price alert, and opens it, before it has loaded again', () => {
  const target = {id: 9, type: 'ITEM' as const, name: 'Hat', actions: {price_alert: true}}
  const onMark = jest.fn()
  const viewer = {isAuthor: true, haveSharedAccess: false}
  render(<WishlistEntry entry={{id: 1, target}} viewer={viewer} onMark={onMark} />, {wrapper: withNavigation()})
  const price_alert_data = {type: 'MONEY' as const, below: 20, wishlist_item_id: 5}
  act(() => tellMarks({type: 'items', id: 9}, {price_alert: true, price_alert_data}))
  fireEvent.press(screen.getByRole('button', {name: 'Price Alert, Hat', selected: true}))
  expect(onMark).toHaveBeenCalledWith(expect.objectContaining({price_alert_data}), 'alert')
})
