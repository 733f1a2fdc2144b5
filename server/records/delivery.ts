import {carriers} from '../fixtures/delivery'
import type {Item} from '../fixtures/items'

/** The carriers that the seller has chosen for an item; all of them if they chose none. */
export const carriersOf = (item: Item) => {
  const own = carriers.filter(({id}) => item.carriers?.some(one => one.id === id))
  return own.length ? own : carriers
}

/**
 * The carriers for several items in one order. Posting is always possible, or the cart could be stuck. Each seller must
 * agree to a meeting.
 */
export const carriersFor = (items: Item[]) =>
  carriers.filter(one => one.type !== 'COLLECT' || items.every(item => carriersOf(item).includes(one)))
