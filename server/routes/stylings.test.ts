import type {Styling} from '@/api/records/stylings'
import {data} from '@/server/data'
import {address, call, tokenOf} from '@/testing/server'

const path = 'api/core/stylings'
const outfit = async (id: unknown, token?: string) =>
  (await call('GET', `${path}/${id}`, undefined, token)).data as Styling

const upload = async (token?: string) => {
  const form = new FormData()
  form.append('file', new Blob(['a picture'], {type: 'image/png'}), 'outfit.png')
  const headers = {Authorization: `Bearer ${token}`}
  const answer = await fetch(`${address()}/api/core/files`, {method: 'POST', body: form, headers})
  return ((await answer.json()) as {id: number}).id
}

const placed = {position: 'absolute', top: 0, left: 0.5, transform: [{scale: 1}, {rotate: '-1.5deg'}]}

test('every outfit has its layers, and each thing on it its cut-out and a way to it', async () => {
  const {items} = (await call('GET', `${path}?per_page=50`)).data as {items: Styling[]}
  expect(items.length).toBeGreaterThan(10)
  for (const {data, items: things} of items) {
    expect(data?.length).toBeGreaterThan(1)
    expect(things?.length).toBeGreaterThan(0)
    for (const {id, used_image} of things!)
      expect(data).toContainEqual(expect.objectContaining({id, image: used_image?.id, path: used_image?.path}))
  }
  const newest = items.find(({id}) => id === 53)
  expect(newest?.data?.at(-1)).toMatchObject({removed: true, zIndex: null})
  expect(newest?.items).toContainEqual(expect.objectContaining({url: expect.stringContaining('/shops/')}))
})

test('an outfit is made of cut-outs, and comes back as it was saved', async () => {
  const ivy = await tokenOf('ivy')
  const cut = async (body: object) =>
    (await call('POST', 'api/core/background', body, ivy)).data as {id: number; path: string}
  const shirt = await cut({type: 'ITEM', img_id: 602})
  const [wish] = data.wishlists.find(({name}) => name === 'Price Alerts')!.wishes
  const shoes = await cut({type: 'WISHLIST_ITEM', id: wish!.id})
  expect(shirt.path).toContain('/pictures/cutouts/shirt-white.svg')
  expect(shoes.path).toContain('/pictures/cutouts/trainers-cream.svg')

  const image = await upload(ivy)
  const layer = {id: 602, path: shirt.path, type: 'ITEM', image: shirt.id, styles: placed, zIndex: 1, removed: false}
  const items = [{id: 602, type: 'ITEM', image: shirt.id}]
  const body = {name: String(image), image, data: [layer], items, visibility: 'EVERYBODY'}
  const {styling_id: id} = (await call('POST', path, body, ivy)).data as {styling_id: number}
  expect(await outfit(id)).toMatchObject({image_id: image, data: [layer], items: [{id: 602, used_image: shirt}]})

  await call('POST', `${path}/${id}/visibility?visibility=PRIVATE`, undefined, ivy)
  const changed = {name: 1_800_000_000_000, image, data: [layer], items: []}
  expect(await call('PUT', `${path}/${id}`, changed, ivy)).toMatchObject({data: {status: 'success'}})
  expect(await outfit(id, ivy)).toMatchObject({name: '1800000000000', visibility: 'PRIVATE', items: []})
  expect(await outfit(id)).not.toHaveProperty('id')
})

test.each([
  ['a picture that nobody sent', {image: 7}, 422],
  ["a picture of another one's", {data: [{id: 1, type: 'IMAGE', image: 6100, styles: placed, zIndex: 1}]}, 404],
  ['a layer in another place', {data: [{id: 1, type: 'IMAGE', image: 5300, styles: {...placed, top: '1px'}}]}, 422],
  ['a thing that cannot be shown', {items: [{id: 603, type: 'ITEM', image: 5300}]}, 422],
])('%s is refused, and changes nothing', async (_, fault, status) => {
  const ivy = await tokenOf('ivy')
  const before = await outfit(53)
  const sent = {name: 1, image: 53, data: [], items: [], ...fault}
  expect(await call('PUT', `${path}/53`, sent, ivy)).toMatchObject({status})
  expect(await outfit(53)).toEqual(before)
})

test.each([
  ['PUT', '', {name: 1, image: 53, data: [], items: []}],
  ['POST', '/visibility?visibility=PRIVATE', undefined],
  ['DELETE', '', undefined],
])("%s on another one's outfit%s is refused, and changes nothing", async (method, end, body) => {
  const before = await outfit(53)
  expect(await call(method, `${path}/53${end}`, body, await tokenOf('ada'))).toMatchObject({status: 404})
  expect(await outfit(53)).toEqual(before)
})
