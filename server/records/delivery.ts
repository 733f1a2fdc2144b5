import {carriers} from '../fixtures/delivery'
import type {Item} from '../fixtures/items'

/** The ways that the seller has chosen; any, where they chose none. */
export const carriersOf = (item: Item) => {
  const own = carriers.filter(({id}) => item.carriers?.some(one => one.id === id))
  return own.length ? own : carriers
}

/** How several things can go together. All can be posted, so that no cart is stuck; each seller must agree to meet. */
export const carriersFor = (items: Item[]) =>
  carriers.filter(one => one.type !== 'COLLECT' || items.every(item => carriersOf(item).includes(one)))
