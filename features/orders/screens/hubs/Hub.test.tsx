import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'

import {withNavigation} from '@/testing/withStore'
import {Hub, type HubProps} from './Hub'

const hub: HubProps = {
  title: 'Resell',
  prefix: 'resell',
  newListingId: 'resell_new_listing',
  tip: 'RESELL',
  tipLabel: 'Resell Video',
  newItems: {},
  myItems: [['Past listings', ['Sold items', 'itemOrders']]],
  myOrders: [['Active', ['Purchased items', 'myOrders']]],
  lists: {listings: null, itemOrders: <Text>All sales</Text>, myOrders: <Text>All purchases</Text>},
}
const shown = (params?: HubProps['params']) => <Hub {...hub} params={params} />

test('a list takes the place of its menu until a tab is pressed, and each purchase opens the own orders anew', async () => {
  const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)))
  const {rerender} = render(shown({isMyOrdersActive: true}), {wrapper: withNavigation()})
  expect(screen.getByText('All purchases')).toBeTruthy()

  await press('My Orders')
  expect(screen.queryByText('All purchases')).toBeNull()
  await press('My Items')
  await press('Sold items')
  expect(screen.getByText('All sales')).toBeTruthy()

  rerender(shown({isMyOrdersActive: true}))
  expect(screen.getByText('All purchases')).toBeTruthy()
})
