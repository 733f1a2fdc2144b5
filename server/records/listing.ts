import type {Supported} from '@/api/records/charities'
import type {ChosenCarrier} from '@/api/records/wardrobe'
import {organisations} from '../fixtures/charities'
import {carriers} from '../fixtures/delivery'
import type {Item} from '../fixtures/items'
import type {Member} from '../fixtures/members'
import {check, sumOf, textOf} from '../input'
import {isOnItsWay, onItsWay} from './faults'
import {isGone, isOffered} from './items'
import {itemValues} from './itemValues'
import {charityOf} from './partners'

const carriersIn = (body: Record<string, unknown>) =>
  Object.entries(body).flatMap(([name, value]): ChosenCarrier[] => {
    const [, at] = /^carriers\[(\d+)\]\[id\]$/.exec(name) ?? []
    const known = carriers.find(({id}) => String(id) === textOf(value))
    if (!at || !known) return []
    const field = (of: string) => textOf(body[`carriers[${at}][form][${of}]`]) || undefined
    return [{id: known.id, form: {weight: field('weight'), package_size: field('package_size')}}]
  })

const supported = (id: unknown): Supported | null => {
  const found = organisations.map(charityOf).find(one => String(one.id) === textOf(id))
  return found ? {id: found.id, name: found.name, company_name: found.company_name, logo: found.logo} : null
}

/** The values that an item gets from the form that offers it for sale or for swap. */
export const listingOf = (me: Member, body: Record<string, unknown>, item: Item): Partial<Item> => {
  const wanted = [body['statuses[]'] ?? []].flat()
  const price = sumOf(body.price)
  const chosen = carriersIn(body)
  const isResell = wanted.includes('resell')
  const values = itemValues(
    me,
    {
      name: body.name,
      description: body.description,
      category: body.category,
      state_id: body.state_id,
      brand: {value: body['brand[value]']},
      features: {color: body['features[color]'], size: body['features[size]']},
      images: body['images[]'],
    },
    item,
  )
  check({
    statuses:
      (isGone(item) && 'This item has been sold or swapped.') ||
      (isOnItsWay(item) && onItsWay) ||
      (!isResell && !wanted.includes('swap') && 'Please choose resell or swap.'),
    name: !values.name && 'Please enter a name.',
    description: !values.description && 'Please describe the item.',
    price: isResell && (!(price > 0) ? 'Please enter a price.' : price > 1000 && 'The price is too high.'),
    carriers: !chosen.length && 'Please choose a way of delivery.',
  })
  return {
    ...values,
    statuses: {...item.statuses, donate: 0, resell: isResell ? 1 : 0, swap: wanted.includes('swap') ? 1 : 0},
    actual_price: price,
    actual_currency: textOf(body.currency) || item.actual_currency,
    carriers: chosen,
    // A changed offer is none that is new.
    listed_at: (isOffered(item) && item.listed_at) || new Date().toISOString(),
    charity: supported(body.charity_id),
    school: supported(body.school_id),
  }
}
