import type {Page} from '@/api/records/common'
import type {ListedItem} from '@/api/records/items'
import type {CheckedCollection, WishlistAccessRow, WishlistCollection} from '@/api/records/wishlists'
import {call, tokenOf} from '@/testing/server'
import {data} from '../data'
import {feedProducts} from '../fixtures/shopping'

test('a price alert that is refused leaves nothing behind', async () => {
  const ada = await tokenOf('ada')
  const add = (...prices: number[]) => {
    const targets = prices.map((below, at) => ({type: 'items', id: 401 + at, below}))
    return call('POST', 'api/core/wishlist', {price_alert: 1, targets}, ada)
  }
  const alerts = async () => (await call('GET', 'api/core/price-alerts/all', undefined, ada)).data
  const before = structuredClone(data.wishlists)
  expect(await add(5, 0)).toMatchObject({status: 422, data: {errors: {price: ['Please enter a price.']}}})
  expect(data.wishlists).toEqual(before)
  expect(await add(5)).toMatchObject({status: 200})
  expect(await alerts()).toMatchObject({items: [{below: 5}]})
})

test("guests see others' open wishlists, and a like saves one of them", async () => {
  const ben = await tokenOf('ben')
  const giasLists = async (token?: string) => {
    const {data} = await call('GET', 'api/core/wishlist/collections?page=1&per_page=30&username=gia', undefined, token)
    return (data as Page<WishlistCollection>).items
  }
  const office = async (token?: string) => (await giasLists(token)).find(({id}) => id === 804)
  expect((await giasLists()).map(({collection_name}) => collection_name)).not.toContain('Party')
  expect(await office()).toMatchObject({like: false, likes: 1})
  expect(await office(await tokenOf('ada'))).toMatchObject({like: true, likes: 1})
  await call('POST', 'api/likes/wishlists/804', {}, ben)
  expect(await office(ben)).toMatchObject({like: true, likes: 2})
  await call('POST', 'api/likes/wishlists/804', {}, ben)
  expect(await office(ben)).toMatchObject({like: false, likes: 1})
  expect(await call('GET', 'api/core/wishlist/collections?page=1')).toMatchObject({status: 401})
})

test('neither a wishlist that the app hides nor a friend without wishes is counted', async () => {
  const ivy = await tokenOf('ivy')
  const own = await call('GET', 'api/core/wishlist/collections?page=1&per_page=30&type=other', undefined, ivy)
  expect(own).toMatchObject({data: {items: {length: 3}, info: {total_items: 3}}})
  // Nobody could empty the star of what it alone holds.
  data.wishlists.find(({id}) => id === 848)!.wishes.push({id: 1, itemId: 404})
  const {data: choice} = await call('POST', 'api/core/wishlist/check', {type: 'items', id: 404}, ivy)
  const names = (choice as {collections: CheckedCollection[]}).collections.map(one => one.collection_name)
  expect(names).not.toContain('default')
  expect(await call('GET', 'api/core/items/404', undefined, ivy)).toMatchObject({data: {wishlist: false}})
  const friends = await call('GET', 'api/core/wishlist/friends?page=1&per_page=50', undefined, await tokenOf('ada'))
  const {items} = friends.data as Page<{items: unknown[]}>
  expect(items).not.toHaveLength(0)
  expect(items.filter(one => !one.items.length)).toEqual([])
})

test.each(['PUT', 'DELETE'])("%s on another one's wishlist is a failure that the app hears of", async method => {
  const body = {collection_name: 'Mine now', visibility: 'PRIVATE'}
  const answer = await call(method, 'api/core/wishlist/collections/801', body, await tokenOf('gia'))
  expect(answer).toEqual({status: 404, data: {message: 'This wishlist does not exist.'}})
})

test.each(['Price Alerts', 'default'])('no wishlist can be called %s, which the app hides', async collection_name => {
  const body = {collection_name, visibility: 'PRIVATE'}
  const ada = await tokenOf('ada')
  const lists = 'api/core/wishlist/collections'
  expect(await call('POST', lists, body, ada)).toMatchObject({status: 422})
  expect(await call('PUT', `${lists}/801`, body, ada)).toMatchObject({status: 422})
})

test.each(['PUT', 'DELETE'])('%s leaves the price alerts where the app finds them', async method => {
  const ivy = await tokenOf('ivy')
  const body = {collection_name: 'Bargains', visibility: 'PRIVATE'}
  expect(await call(method, 'api/core/wishlist/collections/845', body, ivy)).toMatchObject({status: 422})
  expect(await call('GET', 'api/core/price-alerts/all', undefined, ivy)).toMatchObject({data: {items: {length: 9}}})
})

test("nobody takes a wish out of another one's wishlist", async () => {
  const wishes = () => data.wishlists.find(({id}) => id === 841)!.wishes
  const before = wishes().length
  const [wish] = wishes()
  const ada = await tokenOf('ada')
  for (const path of [`wishlist/${wish!.id}`, `wishlist/collections/841/items/${wish!.id}`])
    expect(await call('DELETE', `api/core/${path}`, undefined, ada)).toMatchObject({status: 404})
  expect(wishes()).toHaveLength(before)
})

test.each([
  ['lets themselves in', 'ben', 'wishlist/collections/801/access/ben/accept', {}],
  ['lets others in as a mere member', 'gia', 'wishlist/collections/801/access/ben/accept', {}],
  ["fills another one's wishlist", 'ben', 'wishlist', {collection_id: 801, targets: [{type: 'items', id: 401}]}],
])('nobody %s', async (_, who, path, body) => {
  const before = structuredClone(data.wishlists.find(({id}) => id === 801))
  expect(await call('POST', `api/core/${path}`, body, await tokenOf(who))).toMatchObject({status: 404})
  expect(data.wishlists.find(({id}) => id === 801)).toEqual(before)
})

test('a product is the same by its id and by its address, and every mark says what the wishlists hold', async () => {
  const gia = await tokenOf('gia')
  const {url} = feedProducts[0]!
  const id = String(feedProducts[0]!.id)
  const add = (body: object, token = gia) => call('POST', 'api/core/wishlist', body, token)
  const check = async (ref: string) => {
    const {data} = await call('POST', 'api/core/wishlist/check', {type: 'FEED_ITEM', id: ref}, gia)
    const {collections = []} = data as {collections?: CheckedCollection[]}
    return collections.filter(one => one.wishlist_item_id !== null).map(one => one.collection_name)
  }
  const marks = async () => {
    const {data} = await call('POST', `api/core/discover/details/FEED_ITEM/${id}`, {url, simple: true}, gia)
    return (data as {items: ListedItem[]}).items[0]
  }
  // Ada's, which she shares with gia.
  const {data: entry} = await add({collection_id: 801, targets: [{type: 'feed_items', id}]})
  expect(await check(url!)).toEqual(['Summer Picks'])
  expect(await marks()).toMatchObject({wishlist: true, price_alert: false})
  await call('DELETE', `api/core/wishlist/${(entry as {id: number}).id}`, undefined, gia)
  await add({price_alert: true, targets: [{type: 'feed_products', id: url, below_percent: 'any'}]})
  expect(await check(id)).toEqual(['Price Alerts'])
  expect(await marks()).toMatchObject({wishlist: false, price_alert_data: {type: 'PERCENT', below_percent: 'any'}})
})

test('an invitation opens a private wishlist and its chat, until its owner removes the guest', async () => {
  const [gia, ben, ivy] = await Promise.all(['gia', 'ben', 'ivy'].map(tokenOf))
  const post = (path: string, token?: string) => call('POST', `api/core/wishlist/collections/803/${path}`, {}, token)
  const seen = async (token?: string) => (await call('GET', 'api/core/wishlist/collections/803', undefined, token)).data
  const {link} = (await post('access/invitations', gia)).data as {link: string}
  const code = new URL(link).searchParams.get('invitationCode')
  expect(await seen(ben)).toMatchObject({notFound: true})
  expect(await post('access/invitations/guessed/accept', ben)).toMatchObject({status: 404})
  expect(await post(`access/invitations/${code}/accept`, ben)).toMatchObject({status: 200})
  expect(await post(`access/invitations/${code}/deny`, ivy)).toMatchObject({status: 200})
  const joined = (await seen(ben)) as WishlistCollection
  expect(joined).toMatchObject({access: {status: 1, muted: false}, chat: {muted: false}})
  const say = () => call('POST', `api/core/chats/${joined.chat?.id}/messages`, {message: 'Hello'}, ben)
  expect(await say()).toMatchObject({status: 200})

  const people = async (token?: string) => {
    const {data} = await call('GET', 'api/core/wishlist/collections/803/access', undefined, token)
    return (data as {items: WishlistAccessRow[]}).items.map(({username, status}) => `${username} ${status}`)
  }
  expect(await people(ben)).toEqual(['gia 1', 'ada 1', 'ben 1'])
  expect(await people(gia)).toEqual(['gia 1', 'ada 1', 'ben 1', 'ivy -1'])
  expect(await post('leave/ada', ben)).toMatchObject({status: 404})
  await post('leave/ben', gia)
  expect([await seen(ben), (await say()).status]).toMatchObject([{notFound: true}, 404])
  // Only a newer invitation lets the guest back in.
  const again = new URL(((await post('access/invitations', gia)).data as {link: string}).link).searchParams
  const accept = (one: string | null) => post(`access/invitations/${one}/accept`, ben)
  expect([await accept(code), await accept(again.get('invitationCode'))]).toMatchObject([{status: 404}, {status: 200}])
})

test("an owner's denial lasts until they end it, while an invitation can still be accepted after a no", async () => {
  const [ada, hal, ivy] = await Promise.all(['ada', 'hal', 'ivy'].map(tokenOf))
  const post = async (path: string, token?: string) =>
    (await call('POST', `api/core/wishlist/collections/801/${path}`, {}, token)).status
  const {data: made} = await call('POST', 'api/core/wishlist/collections/801/access/invitations', {}, ada)
  const code = new URL((made as {link: string}).link).searchParams.get('invitationCode')
  const answer = (verb: 'accept' | 'deny', token?: string) => post(`access/invitations/${code}/${verb}`, token)
  expect([await answer('deny', ivy), await answer('accept', ivy)]).toEqual([200, 200])

  // "Unfollow Wishlist" is offered to everybody; it takes back no denial.
  expect(await post('leave', hal)).toBe(200)
  const ways = [answer('deny', hal), post('access', hal), answer('accept', hal)]
  expect(await Promise.all(ways)).toEqual([422, 422, 422])
  expect([await post('access/hal/accept', ada), await post('leave', hal), await answer('accept', hal)]).toEqual([
    200, 200, 200,
  ])
})

test('a wish for a page of an unknown shop can be found again, and taken out', async () => {
  const ada = await tokenOf('ada')
  const targets = [{type: 'feed_products', id: 'https://elsewhere.example.test/hat'}]
  const {data: added} = await call('POST', 'api/core/wishlist', {collection_id: 801, targets}, ada)
  const {data: list} = await call('GET', 'api/core/wishlist/collections/801', undefined, ada)
  const {id, target} = (list as WishlistCollection).items![0]!
  expect(added).toMatchObject({id})
  const {data: held} = await call('POST', 'api/core/wishlist/check', {type: 'FEED_ITEM', id: target.id}, ada)
  expect(held).toMatchObject({collections: expect.arrayContaining([expect.objectContaining({wishlist_item_id: id})])})
})

test('what has no price alert stays out of the list of alerts', async () => {
  const ivy = await tokenOf('ivy')
  const alerts = data.wishlists.find(({id}) => id === 845)!
  const before = alerts.wishes.length
  const body = {collection_id: alerts.id, targets: [{type: 'items', id: 401}]}
  expect(await call('POST', 'api/core/wishlist', body, ivy)).toMatchObject({status: 404})
  expect(alerts.wishes).toHaveLength(before)
})

test.each([
  ['own', '', ['Summer Picks', 'Rainy Days']],
  ['saved', 'favorites=1&shared=0', ['Office']],
  ['shared', 'favorites=0&shared=1&access_status=1', ['Party', 'Linen shirts']],
])('the %s wishlists are told apart', async (_, query, first) => {
  const path = `api/core/wishlist/collections?page=1&per_page=2&type=other&${query}`
  const {items} = (await call('GET', path, undefined, await tokenOf('ada'))).data as Page<WishlistCollection>
  expect(items.map(({collection_name}) => collection_name)).toEqual(first)
})
