import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {withNavigation} from '@/testing/withStore'
import {WishlistPriceAlertModal} from './WishlistPriceAlertModal'

afterEach(() => jest.restoreAllMocks())

type Answers = {entry?: number; refuses?: 'wishlist' | 'alert'}

/** Opens the sheet of a thing in another wishlist, and gives what is saved from there. */
const open = async (variant: 'browser' | 'profile', {entry = 12, refuses}: Answers = {}) => {
  const saved: unknown[] = []
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, request) => {
    if (request?.method === 'GET')
      return new Response('[{"id": 5, "collection_name": "Party"}, {"id": 6, "collection_name": "Trips"}]')
    if (request?.method === 'DELETE') saved.push(String(url).replace(/.*wishlist/, 'without'))
    if (!String(url).endsWith('/wishlist')) return new Response('{}')
    const {price_alert, targets} = JSON.parse(request!.body as string) as {
      price_alert?: true
      targets: {below_percent?: string}[]
    }
    const isRefused = refuses === (price_alert ? 'alert' : 'wishlist')
    saved.push(price_alert ? targets[0]?.below_percent : 'wishlist')
    return new Response(JSON.stringify({id: entry, message: 'Not now.'}), {status: isRefused ? 422 : 200})
  })
  render(
    <WishlistPriceAlertModal
      variant={variant}
      targetsType="items"
      targetsId={7}
      webviewProductDetails={{price: 40, wishlistItemId: 11, alertId: 21, previous_price: 30}}
      editProductType="MONEY"
      isEdit
      handleRemovePress={async id => saved.push(`out of ${id}`) > 0}
      afterSaveCallback={jest.fn()}
      closeModal={() => saved.push('closed')}
      openWishlistModal={jest.fn()}
    />,
    {wrapper: withNavigation()},
  )
  await screen.findByRole('button', {name: 'Change category wishlist'})
  return saved
}
const press = (role: 'button' | 'radio' | 'tab', name: string) =>
  act(async () => fireEvent.press(screen.getByRole(role, {name})))

test.each<[string, Answers, string[]]>([
  ['leaves its old wishlist once it is in the new one', {}, ['wishlist', 'out of 11', 'closed']],
  ['stays in the wishlist that it was in all along', {entry: 11}, ['wishlist', 'closed']],
  ['stays in its old wishlist when the new one refuses it', {refuses: 'wishlist'}, ['wishlist']],
])('a wish %s', async (_, answers, expected) => {
  const saved = await open('profile', answers)
  // The stored alert is not what one would save here.
  expect(screen.getByRole('button', {name: 'Save'})).toBeDisabled()
  await press('button', 'Change category wishlist')
  await press('button', 'Save')
  expect(saved).toEqual(expected)
})

test.each(['browser', 'profile'] as const)('each tab saves what it shows (%s)', async variant => {
  const saved = await open(variant, {refuses: 'alert'})
  await press('button', 'Change category wishlist')
  await press('tab', 'Price Alert')
  await press('radio', '20 %')
  await press('button', 'Save')
  expect(saved.splice(0)).toEqual(['20'])

  // An alert that was changed, too, goes along with the wishlist, and waits on its own tab when it is refused.
  await press('tab', 'Wishlist')
  await press('button', 'Save')
  expect(saved.splice(0)).toEqual(['wishlist', 'out of 11', '20'])
  expect(screen.getByRole('radio', {name: '20 %'})).toBeChecked()
  await press('button', 'Save')
  expect(saved.splice(0)).toEqual(['20'])

  // The old wishlist holds it no longer.
  await press('tab', 'Wishlist')
  await press('radio', 'Trips')
  await press('button', 'Save')
  expect(saved).toContain('wishlist')
  expect(saved).not.toContain('out of 11')
})

test('"No Price Alert" ends the one that the product has', async () => {
  const saved = await open('profile')
  await press('tab', 'Price Alert')
  await press('radio', 'No Price Alert')
  await press('button', 'Save')
  expect(saved).toEqual(['without/21/price-alert', 'closed'])
})
