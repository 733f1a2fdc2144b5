import {data} from '../data'
import type {Item} from '../fixtures/items'
import {isForSale} from './items'
import {notify} from './notifications'
import {maySee} from './people'
import {alertList} from './wishes'

/** Changes an item as its owner says, and tells those who have waited for such a price. */
export const changeItem = (item: Item, values: Partial<Item>) => {
  Object.assign(item, values)
  const price = Number(item.actual_price)
  if (!isForSale(item)) return
  for (const {ownerId, name, wishes} of data.wishlists) {
    const alert = name === alertList && wishes.find(({itemId}) => itemId === item.id)?.alert
    const member = data.members.find(({id}) => id === ownerId)
    if (!alert || alert.status || !maySee(member, item)) continue
    // Somebody may ask for more than it cost in the first place.
    if (price >= alert.first || price > (alert.below ?? Infinity)) continue
    alert.status = 1
    notify(
      {ownerId},
      {
        title: item.name,
        content: `It costs <b>£${price.toFixed(2)}</b> now`,
        img: item.img,
        link: {screen: 'ProductDetailsScreen', params: {productId: item.id}},
      },
    )
  }
}
