import {call, tokenOf} from '@/testing/server'

test('whatever the app asks at its start has an answer', async () => {
  const ada = await tokenOf('ada')
  const paths = `api/plugins/x/init api/dictionaries api/brands?page=1&per_page=30&phrase=& api/brands/filled?gender=155
    api/sizes api/sizes/table?gender_id=155&get_table=1 api/currencies api/genders api/genders/profiles
    api/genders/general api/categories? api/regions api/parcels/shop_delivery_methods api/payments/methods
    api/core/wardrobe-statuses api/core/item-actions api/core/second-life/icons api/app-data/versions
    api/mobile/versions/android/1.0.0 api/core/themes/me?color_scheme=dark api/core/themes api/guides
    api/core/menu-icons api/tips/UPCYCLE/1 api/socials?active=1 api/users/ada api/core/profiles
    api/core/notifications/unread api/core/cart/quantity api/core/share-users api/core/home api/core/guide
    api/core/recommendations/header api/core/takebacks/types api/core/takebacks/screen api/core/wardrobes/stats
    api/core/wardrobes/config api/core/orders/external/last api/core/stylings/me?page=1&per_page=10
    api/users/ada/wall?page=1&per_page=15 api/core/wishlist/collections?page=1 api/core/price-alerts/all`
  const answers = await Promise.all(
    paths.split(/\s+/).map(async path => [path, (await call('GET', path, undefined, ada)).status]),
  )
  expect(answers.filter(([, status]) => status !== 200)).toEqual([])
})

test("the tour's last card has an answer", async () => {
  expect((await call('GET', 'api/tips/FOR_YOU_ADD_NEW/1')).data).toMatchObject({name: 'FOR_YOU_ADD_NEW'})
})
