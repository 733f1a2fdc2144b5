import type {OutfitLayer} from '@/api/records/stylings'
import {data} from '../data'
import type {Member} from '../fixtures/members'
import type {Board, Piece} from '../fixtures/stylings'
import {choice, recordsOf, textOf} from '../input'
import {existing, Refusal} from '../refusals'
import {pictureWith} from './cutouts'
import {placesOf, uploadWith} from './files'
import {ownItem} from './items'
import {maySeeList} from './wishlists'

type Given = Record<string, unknown>
const kinds = {IMAGE: 'IMAGE', ITEM: 'ITEM', WISHLIST_ITEM: 'WISHLIST_ITEM'} as const

const faulty = () => new Refusal(422, {message: 'This outfit cannot be read.'})
const number = (value: unknown) => {
  if (typeof value !== 'number' || !Number.isFinite(value)) throw faulty()
  return value
}
const picture = (me: Member, id: unknown) => {
  const found = pictureWith(id)
  return {image: Number(id), path: existing(found?.ownerId === me.id && found, 'picture').path}
}

const layerOf = (me: Member, {id, type, image, styles, zIndex, removed}: Given): OutfitLayer => {
  const {top, left, transform} = (styles ?? {}) as Given
  const [size, turn] = recordsOf(transform)
  const rotate = textOf(turn?.rotate)
  const kind = choice(kinds, type)
  if (!kind || !textOf(id) || !/^-?[\d.]+(e-?\d+)?deg$/.test(rotate)) throw faulty()
  return {
    id: Number(id),
    ...picture(me, image),
    type: kind,
    styles: {
      position: 'absolute',
      top: number(top),
      left: number(left),
      transform: [{scale: number(size?.scale)}, {rotate}],
    },
    zIndex: removed ? null : number(zIndex),
    removed: !!removed,
  }
}

/** A thing that is new on a canvas must exist. One that stood there before may be gone by now. */
const pieceOf = (me: Member, before: Piece[], {id, type, image}: Given): Piece => {
  const shown = {id: Number(id), image: picture(me, image).image}
  const known = before.find(one => one.id === shown.id && one.type === type)
  if (known) return {...known, ...shown}
  if (type === 'ITEM') {
    const item = ownItem(me, id)
    if (item.name === 'Broken jacket') throw new Refusal(422, {message: 'This outfit cannot be saved.'})
    return {...shown, type, itemId: item.id}
  }
  const wishes = data.wishlists.filter(list => maySeeList(me, list)).flatMap(list => list.wishes)
  const wish = existing(
    wishes.find(one => one.id === shown.id),
    'wish',
  )
  return {...shown, type: 'WISHLIST_ITEM', itemId: wish.itemId, product: wish.product}
}

/** An outfit as its editor sends it. */
export const outfitOf = (me: Member, body: Given, before?: Board): Pick<Board, 'picture' | 'outfit'> => {
  const imageId = Number(textOf(body.image))
  const upload = uploadWith(imageId)
  const isKept = imageId === before?.outfit?.imageId
  if (!isKept && upload?.ownerId !== me.id) throw new Refusal(422, {message: 'The picture of this outfit is missing.'})
  return {
    picture: isKept || !upload ? before?.picture : placesOf(upload).path,
    outfit: {
      imageId,
      layers: recordsOf(body.data).map(one => layerOf(me, one)),
      pieces: recordsOf(body.items).map(one => pieceOf(me, before?.outfit?.pieces ?? [], one)),
    },
  }
}
