import type {CutOut} from '@/api/records/files'
import {data, newId} from '../data'
import type {Member} from '../fixtures/members'
import {textOf} from '../input'
import {existing, Refusal} from '../refusals'
import type {Received} from '../router'
import {placesOf, uploadWith} from './files'
import {itemsOf} from './items'
import {maySeeList, productOf} from './wishlists'

/** A picture that its owner's outfits may show. */
export const pictureWith = (id: unknown) => {
  const upload = uploadWith(id)
  return upload
    ? {ownerId: upload.ownerId, path: placesOf(upload).path}
    : data.cutouts.find(one => one.id === Number(id))
}

const pictured = (me: Member, {type, id, img_id}: Received<CutOut>) => {
  if (type === 'ITEM') {
    const item = itemsOf(me).find(({images}) => images?.some(one => String(one.id) === textOf(img_id)))
    return item && {name: item.name, image: item.images?.find(one => String(one.id) === textOf(img_id))?.url}
  }
  const wishes = data.wishlists.filter(list => maySeeList(me, list)).flatMap(list => list.wishes)
  const wish = type === 'WISHLIST_ITEM' && wishes.find(one => String(one.id) === textOf(id))
  return wish ? productOf(me, wish) : undefined
}

/** The picture of an item or a wish without its background. Only the drawn garments have one. */
export const cutOut = (me: Member, asked: Received<CutOut>) => {
  const {name, image} = existing(pictured(me, asked), 'picture')
  if (!image || name === 'Plain card') throw new Refusal(422, {message: 'The background could not be removed.'})
  const made = {id: newId(), path: image.replace('/pictures/garments/', '/pictures/cutouts/')}
  data.cutouts.push({...made, ownerId: me.id})
  return made
}
