import {data, newId} from '../data'
import type {Item} from '../fixtures/items'
import type {PlacedOrder} from '../fixtures/orders'
import {isGone} from './items'
import {isPartner} from './partners'

/** How many of an item are left. What a partner makes never runs out. */
export const leftOf = (item: Item) => {
  if (isGone(item)) return 0
  return isPartner(item.ownerId) ? Infinity : (data.stock.get(item.id) ?? 1)
}

const linesWithItems = ({lines}: PlacedOrder) =>
  lines.flatMap(({id, quantity = 1}) => {
    const item = data.items.find(one => one.id === id)
    return item ? [{item, quantity}] : []
  })

/** Somebody else was faster. */
export const isSoldOut = (order: PlacedOrder) =>
  linesWithItems(order).some(({item, quantity}) => leftOf(item) < quantity)

/** What is paid leaves the buyer's cart for their wardrobe. A single piece is sold for everybody else. */
export const handOver = (order: PlacedOrder) => {
  const {buyerId} = order
  leaveCart(order)
  for (const {item, quantity} of linesWithItems(order)) {
    if (isPartner(item.ownerId)) continue
    const left = leftOf(item) - quantity
    data.stock.set(item.id, left)
    if (!left) item.sold = 1
    const statuses = {resell: 0, swap: 0, recycle: 0, donate: 0} as const
    data.items.unshift({...item, id: newId(), ownerId: buyerId, statuses, sold: 0, price: item.actual_price})
  }
}

export const leaveCart = ({buyerId, lines}: PlacedOrder) => {
  data.cart = data.cart.filter(one => one.ownerId !== buyerId || !lines.some(({id}) => id === one.itemId))
}
