import type {Styling} from '@/api/records/stylings'
import {commentsOn} from './comments'
import type {Member} from '../fixtures/members'
import type {Board} from '../fixtures/stylings'
import {visibleItems} from './items'
import {likesOf} from './likes'
import {ownerOf} from './people'

/** A board or an outfit, with those of its items that a member may see. */
export const boardFor = (me: Member | undefined, board: Board): Styling => {
  const seen = visibleItems(me)
  const items = board.items.flatMap(id => seen.filter(item => item.id === id))
  return {
    id: board.id,
    name: board.name,
    slug: board.name.toLowerCase().replace(/\W+/g, '-'),
    visibility: board.visibility,
    image: board.picture ?? null,
    image_id: board.picture ? board.id : null,
    data: null,
    owner: ownerOf(board.ownerId),
    items: items.map(({id, type, slug, name, img, visibility}, position) => ({
      id,
      styling_item_id: id,
      type,
      slug,
      name,
      image: img,
      visibility,
      position,
    })),
    items_count: items.length,
    price: items.reduce((sum, {price}) => sum + Number(price ?? 0), 0),
    actual_currency: 'GBP',
    ...likesOf(me?.id, 'stylings', board.id),
    comments: commentsOn('stylings', String(board.id)).length,
  }
}
