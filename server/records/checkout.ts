import type {Cart, CartItem} from '@/api/records/checkout'
import {data} from '../data'
import {stock} from '../fixtures/checkout'
import {carriers} from '../fixtures/delivery'
import type {Item} from '../fixtures/items'
import type {Member} from '../fixtures/members'
import {ownerOf} from './people'
import {amount, totalsOf} from './prices'

type Line = {item: Item; quantity: number; value: number}
const cartItem = ({item, quantity, value}: Line): CartItem => ({
  id: item.id,
  name: item.name,
  image: item.img,
  price: item.actual_price,
  quantity,
  sum_price: value,
  max_quantity: stock.has(item.id) ? -1 : 1,
  charity: item.charity,
  school: item.school,
})

/** A member's cart in the parcels of its sellers, with its totals for one carrier. */
export const cartOf = (me: Member, carrier = carriers[0]!): Cart => {
  const lines = data.cart.flatMap(({memberId, itemId, quantity}) => {
    const item = memberId === me.id && data.items.find(({id}) => id === itemId)
    return item ? [{item, quantity, value: quantity * Number(item.actual_price)}] : []
  })
  const sellers = new Set(lines.map(({item}) => item.ownerId))
  const parcels = [...sellers].map(sellerId => {
    const own = lines.filter(({item}) => item.ownerId === sellerId)
    return {
      seller: ownerOf(sellerId).username,
      value: own.reduce((sum, {value}) => sum + value, 0),
      items: own.map(cartItem),
    }
  })
  return {
    items: parcels.map(({seller, value, items}) => ({
      user: {username: seller},
      items,
      sub_total: amount(value),
      shipping: amount(Number(carrier.price)),
    })),
    totals: totalsOf(parcels, carrier),
    carriers: parcels.length ? carriers : [],
  }
}
