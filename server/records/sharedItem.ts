import type {SharedProduct} from '@/api/records/chats'
import type {Item} from '../fixtures/items'
import {ownerOf} from './people'

/** An item as a message carries it. */
export const sharedItem = ({id, name, img, ownerId, features, ...item}: Item): SharedProduct => ({
  type: 'ITEM',
  id,
  name,
  img,
  owner: ownerOf(ownerId),
  price: item.actual_price ?? item.price,
  currency: item.actual_currency,
  features: {size: features?.size},
})
