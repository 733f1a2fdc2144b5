import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {withNavigation} from '@/testing/withStore'
import {SwapFilterList} from './SwapFilterList'

beforeEach(() => void jest.spyOn(console, 'log').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('a parcel that has got its label is no longer ticked for the next one', async () => {
  const request = (id: number, name: string) => ({
    id,
    status: 'ACCEPTED',
    sender: {username: 'ada'},
    receiver: {username: 'tom'},
    item: {id, name},
  })
  const open = {...request(9, 'Scarf'), status: 'TO_BE_ACCEPTED'}
  let items: object[] = [request(7, 'Coat'), request(8, 'Hat'), open]
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, {method} = {}) => {
    if (method === 'POST') return new Response('{"status": "success"}')
    return new Response(JSON.stringify({items: String(url).includes('side=SENDER') ? items : []}))
  })
  render(<SwapFilterList defaultTabIndex={2} />, {wrapper: withNavigation()})
  await screen.findByText('Decline')
  for (const name of ['Coat', 'Hat']) await act(async () => fireEvent.press(screen.getByLabelText(`Select, ${name}`)))
  expect(screen.getByText('You have selected 2 items')).toBeOnTheScreen()

  // Any answer loads the list again.
  items = [{...request(7, 'Coat'), swop: {id: 1}}, request(8, 'Hat')]
  await act(async () => fireEvent.press(screen.getByText('Decline')))
  expect(screen.getByText(/You have selected 1 item/)).toBeOnTheScreen()
  expect(screen.queryByLabelText('Select, Coat')).toBeNull()
})
