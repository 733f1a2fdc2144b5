import type {SavedItem} from '@/api/records/items'
import type {ItemImage} from '@/api/records/wardrobe'
import type {Id} from '@/api/route'
import {newId} from '../data'
import {everyCategory} from '../fixtures/categories'
import {brands, colors, sizes, states} from '../fixtures/dictionaries'
import type {Item} from '../fixtures/items'
import type {Member} from '../fixtures/members'
import {check, isRefused, sumOf, textOf} from '../input'
import {Refusal} from '../refusals'
import type {Received} from '../router'
import {pictureOf, uploadWith} from './files'

/** An entry of a dictionary, by its id or its name. */
const entry = <T extends {id: Id}>(all: T[], value: unknown, nameOf: (one: T) => string) => {
  const text = textOf(value).toLowerCase()
  return all.find(one => String(one.id) === text) ?? all.find(one => nameOf(one).toLowerCase() === text)
}
const valueOf = ({value}: {value: string}) => value
const everySize = sizes.flatMap(({values}) => values)

/** A value that isn't in the dictionary is kept as text. */
const feature = (all: {id: Id; value: string}[], value: unknown) => {
  const found = entry(all, value, valueOf)
  if (found) return {id: found.id, value: found.value}
  return textOf(value) ? {value: textOf(value)} : null
}

const brandOf = (value: unknown) => {
  const found = entry(brands, value, ({name}) => name)
  if (found) return {id: found.id, name: found.name}
  return textOf(value) ? {name: textOf(value)} : null
}

const categoryOf = (value: unknown) => {
  const found = entry(everyCategory, value, ({path}) => path)
  const sizesOf = found?.sizes_group
  return found
    ? {
        id: found.id,
        name: found.name,
        path: found.path,
        sizes_group: sizesOf && {data: {type: sizesOf.type, type_target: sizesOf.target_type}},
      }
    : null
}

/** The member's uploads, or pictures that the item has already, by their ids or addresses. */
const picturesOf = (me: Member, value: unknown, held: Item['images'] = []): ItemImage[] =>
  [value ?? []].flat().map(one => {
    const text = textOf(one)
    const kept = held.find(({id, url}) => String(id) === text || (!!url && text.endsWith(url)))
    const file = uploadWith(text)
    if (!kept && file?.ownerId !== me.id) throw new Refusal(422, {message: 'This picture does not exist.'})
    return kept ?? pictureOf(file!)
  })

/** The pictures of an imported product: those on the shop's site, or uploads of the member. */
export const importedPictures = (me: Member, value: unknown) =>
  [value ?? []]
    .flat()
    .map(textOf)
    .filter(Boolean)
    .flatMap(text => (/^https?:\/\//i.test(text) ? {id: newId(), url: text} : picturesOf(me, text)))

const nameOf = (value: unknown) => {
  if (isRefused(textOf(value))) throw new Refusal(500, {message: 'The server is busy.'})
  return textOf(value)
}

/** Reads the values of an item from a form. Fields that weren't sent are missing in the result, too. */
export const itemValues = (me: Member, body: Received<SavedItem>, held?: Item): Partial<Item> => {
  const values: Partial<Item> = {}
  const has = (name: keyof SavedItem) => body[name] !== undefined
  if (has('name')) values.name = nameOf(body.name)
  if (has('description')) values.description = textOf(body.description)
  if (has('price')) values.price = textOf(body.price) ? sumOf(body.price) : undefined
  if (has('actual_price')) values.actual_price = sumOf(body.actual_price)
  const isNoSum = (value: unknown) => Number.isNaN(value) && 'Please enter a price.'
  check({price: isNoSum(values.price), actual_price: isNoSum(values.actual_price)})
  if (has('actual_currency')) values.actual_currency = textOf(body.actual_currency)
  if (has('brand')) values.brand = brandOf((body.brand as {value?: unknown} | null)?.value)
  if (has('category')) values.category = categoryOf(body.category)
  if (has('images')) {
    values.images = picturesOf(me, body.images, held?.images)
    values.img = values.images[0]?.url ?? null
  }
  const {color, size} = (body.features ?? {}) as {color?: unknown; size?: unknown}
  values.features = {
    ...held?.features,
    ...(color !== undefined && {color: feature(colors, color)}),
    ...(size !== undefined && {size: feature(everySize, size)}),
    ...(has('state_id') && {state: feature(states, body.state_id)}),
  }
  return values
}
