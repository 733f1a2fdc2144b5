import type {ListedItem} from '@/api/records/items'
import {data} from '../data'
import type {Wishlist} from '../fixtures/wishlists'

type Wish = Wishlist['wishes'][number]

/** Whether a thing is in one of a member's collections, and below which price they want to hear of it. */
export const wishesFor = (me: {id: number} | undefined, isIt: (wish: Wish) => boolean) => {
  const mine = data.wishlists.filter(({ownerId}) => ownerId === me?.id).flatMap(({wishes}) => wishes.filter(isIt))
  const waiting = mine.find(({alert}) => alert)
  return {
    wishlist: !!mine.length,
    price_alert: !!waiting,
    price_alert_data: waiting?.alert && {
      type: waiting.alert.percent ? 'PERCENT' : 'MONEY',
      below: waiting.alert.below,
      below_percent: waiting.alert.percent,
      wishlist_item_id: waiting.id,
    },
  } satisfies Partial<ListedItem>
}
