import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'

import {withNavigation} from '@/testing/withStore'
import {OverlayHost} from '@/ui/overlay/Overlay'
import {RecommendationPost} from './RecommendationPost'

afterEach(() => jest.restoreAllMocks())

test.each([
  ["a member's item", {type: 'ITEM' as const}, 'items'],
  ['a product with a page of its own', {type: 'FEED_ITEM' as const, url: 'https://shop.example.test/9'}, 'feed_items'],
])('a tap on %s in a block is reported once', async (_, kind, type) => {
  const reports: unknown[] = []
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(console, 'error').mockImplementation() // no screens to go to
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_url, request) => {
    if (String(request?.body).includes('click_block')) reports.push(JSON.parse(String(request?.body)))
    return new Response('{}')
  })
  render(
    <OverlayHost>
      <RecommendationPost
        item={{id: 31, meta_data: {block_id: 31}, items: [{id: 9, name: 'Coat', img: '/coat.svg', ...kind}]}}
        sessionActionView="MARKETPLACE"
      />
    </OverlayHost>,
    {wrapper: withNavigation()},
  )
  fireEvent.press(screen.getByRole('button', {name: 'Coat'}))
  // A second tap could follow.
  await waitFor(() => expect(reports).toMatchObject([{bid: 31, action: 'click_block_item', data: {id: 9, type}}]))
})
