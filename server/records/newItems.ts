import {data, later, newId} from '../data'
import type {Item} from '../fixtures/items'
import type {Member} from '../fixtures/members'
import {publish} from '../sockets'
import {keepFile, pictureOf, recognisedOn, type Upload} from './files'
import {itemFor, itemsOf} from './items'
import {itemValues} from './itemValues'

const byHand = ({order}: Item) => order?.number === 'custom'

/** A member's items that no shop sold share one order, which grows with each of them. */
const joinByHand = (owner: Member, item: Item) => {
  const mates = [item, ...itemsOf(owner).filter(byHand)]
  const total_price = mates.reduce((sum, {price}) => sum + Number(price ?? 0), 0).toFixed(2)
  const {id = newId(), buy_at = item.buy_at} = mates[1]?.order ?? {}
  for (const one of mates)
    one.order = {id, number: 'custom', shop_name: 'Added by hand', buy_at, total_price, currency: 'GBP'}
}

/** Puts a new item first into somebody's wardrobe. */
export const addItem = (owner: Member, values: Partial<Item>) => {
  const item: Item = {
    type: 'ITEM',
    name: '',
    description: '',
    img: null,
    images: [],
    original_currency: 'GBP',
    actual_currency: 'GBP',
    buy_at: new Date().toISOString(),
    brand: null,
    category: null,
    features: {},
    statuses: {resell: 0, swap: 0, recycle: 0, donate: 0},
    bought: 0,
    sold: 0,
    swapped: 0,
    processing: 0,
    new: true,
    is_pinned: 0,
    visibility: 'EVERYBODY',
    ...values,
    id: newId(),
    ownerId: owner.id,
  }
  item.slug = item.name?.toLowerCase().replace(/\W+/g, '-')
  if (!item.order) joinByHand(owner, item)
  data.items.unshift(item)
  return item
}

/** Shows an item anew in its owner's open wardrobe. */
export const tellOwner = (item: Item) => {
  const owner = data.members.find(({id}) => id === item.ownerId)
  publish(`user.${item.ownerId}`, 'item-processed', {id: item.id, item: itemFor(owner, item)})
}

type Media = {file?: unknown; cover?: unknown}

/** The photos and clips of each product in a quick-add form, whichever of its three forms it has. */
const mediaIn = (body: Record<string, unknown>) => {
  const products: Record<string, Record<string, Media>> = {}
  for (const [name, value] of Object.entries(body)) {
    const [, at, place, part] = /^order\[products\]\[(\d*)\](\[\w+\]\[\d*\])(?:\[(\w+)\])?$/.exec(name) ?? []
    if (at === undefined || !place || part === 'type') continue
    const media = ((products[at] ??= {})[place] ??= {})
    media[part === 'cover_image_url' ? 'cover' : 'file'] = [value].flat()[0]
  }
  return Object.values(products).map(product => Object.values(product))
}

/** The values of a new item, once the server has processed its first photo or clip. */
const finished = (me: Member, [first]: Upload[]): Partial<Item> => {
  const {name = 'New item', description = '', colors, categories} = (first && recognisedOn(first)) ?? {}
  const [category] = (categories ?? []) as {id?: number}[]
  return {
    ...itemValues(me, {name, description, category: category?.id, features: {color: colors?.[0]?.value}}),
    processing: 0,
  }
}

/** Makes an item of each product in a quick-add form, and works on it for a while. */
export const quickAdd = async (me: Member, body: Record<string, unknown>) => {
  const products: Upload[][] = []
  for (const product of mediaIn(body)) {
    const files: Upload[] = []
    for (const {file, cover} of product) {
      const upload = await keepFile(me, file)
      if (cover) upload.cover = await keepFile(me, cover, true)
      files.push(upload)
    }
    products.push(files)
  }
  return products.map(files => {
    const images = files.map(pictureOf)
    const item = addItem(me, {images, img: images[0]?.url ?? null, processing: 1})
    later(3000, () => {
      if (!data.items.includes(item)) return
      Object.assign(item, finished(me, files))
      tellOwner(item)
    })
    return item
  })
}
