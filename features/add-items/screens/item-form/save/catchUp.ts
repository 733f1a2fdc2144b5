import type {UploadedPicture} from '@/api/records/items'
import {offersOf, type ItemForm} from '../formValues'

/** Values that only make sense together. */
const together: readonly (readonly string[])[] = [
  ['category', 'categoryText', 'sizesGroup', 'size', 'sizeText'],
  ['brand', 'brandText'],
  ['price', 'currency'],
  ['resellChecked', 'isResellForCharity', 'isResellForSchool'],
  ['swapChecked', 'isSwapForSchool'],
]
const termsOfSale = ['price', 'currency', 'charity', 'school', 'delivery']

type Values = Readonly<Record<string, unknown>>
const pick = (values: Values, isWanted: (name: string) => boolean): Partial<ItemForm> =>
  Object.fromEntries(Object.entries(values).filter(([name]) => isWanted(name)))

const isAmong = (all: readonly UploadedPicture[], {id, path}: UploadedPicture) =>
  all.some(one => (id === undefined ? one.path === path : one.id === id))

/**
 * Brings a form up to date with its item, which another device may have changed: `known` are the values that the server
 * had before, `now` those that it has by now. The member's own changes stay. They are missing in the next `known`, so that
 * a value that is changed back later is sent, too.
 */
export const catchUp = <Now extends Partial<ItemForm>>(form: ItemForm, known: Partial<ItemForm>, now: Now) => {
  const [values, before]: Values[] = [form, known]
  const isChanged = (name: string) => JSON.stringify(values![name]) !== JSON.stringify(before![name])
  // Whoever puts the item up for sale here agrees to the price on this screen, not to a newer one from elsewhere.
  const isNewSale = offersOf(form).isForResale && !known.resellChecked
  const changes = pick(
    form,
    name =>
      (isNewSale && termsOfSale.includes(name)) ||
      (together.find(names => names.includes(name)) ?? [name]).some(isChanged),
  )
  const {pictures: mine} = changes
  const {pictures: old} = known
  const {pictures: theirs} = now
  if (mine && old && theirs) {
    const left = [
      ...mine.filter(one => isAmong(theirs, one) || !isAmong(old, one)),
      ...theirs.filter(one => !isAmong(old, one) && !isAmong(mine, one)),
    ]
    // Each device may have taken out what the other has kept, but an item needs a photo.
    changes.pictures = left.length ? left : theirs
  }
  return {form: {...now, ...changes}, known: pick(now, name => !(name in changes))}
}
