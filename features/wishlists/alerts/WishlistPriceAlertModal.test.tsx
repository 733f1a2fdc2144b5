import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {withNavigation} from '@/testing/withStore'
import {WishlistPriceAlertModal} from './WishlistPriceAlertModal'

afterEach(() => jest.restoreAllMocks())

test.each([
  ['leaves its old wishlist once it is in the new one', 200, 12, [['out of', 11]]],
  ['stays in the wishlist that it was in all along', 200, 11, []],
  ['stays in its old wishlist when the new one refuses it', 422, 12, []],
])('a wish %s', async (_, status, entry, expected) => {
  const steps: unknown[] = []
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_url, request) => {
    if (request?.method === 'GET') return new Response('[{"id": 5, "collection_name": "Party"}]')
    return new Response(JSON.stringify({id: entry, message: 'Not now.'}), {status})
  })
  render(
    <WishlistPriceAlertModal
      variant="profile"
      targetsType="items"
      targetsId={7}
      webviewProductDetails={{price: 40, wishlistItemId: 11, previous_price: 30}}
      editProductType="MONEY"
      isEdit
      handleRemovePress={async id => {
        steps.push(['out of', id])
        return true
      }}
      afterSaveCallback={jest.fn()}
      closeModal={jest.fn()}
      openWishlistModal={jest.fn()}
    />,
    {wrapper: withNavigation()},
  )
  const change = await screen.findByRole('button', {name: 'Change category wishlist'})
  // The stored alert is not what one would save here.
  expect(screen.getByRole('button', {name: 'Save'})).toBeDisabled()
  fireEvent.press(change)
  await act(async () => fireEvent.press(screen.getByRole('button', {name: 'Save'})))
  expect(steps).toEqual(expected)
})
