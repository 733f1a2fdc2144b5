import type {ProductDetails} from '@/api/records/shops'
import type {Id} from '@/api/route'
import {api} from '@/api/table'
import type {Outcome, Send} from '@/api/useServer'

type Product = {type: string; id?: Id}
type Ask = (send: Send, product: Product, url: string) => Promise<Outcome<ProductDetails>>

export type Form = {
  /** The product at an address. */
  askProduct: Ask
  /** The same in all its colours. */
  askColours: Ask
  /** A product in one colour begins with it, even if the shop doesn't call it the main one. */
  takesSingle: boolean
  /** "Shop Now" opens the page of the chosen colour. */
  followsColour: boolean
  /** It has the browser's menus, one sheet for wishlists and price alerts, and another for similar things. */
  hasMenus: boolean
}

const details =
  (simple: boolean): Ask =>
  (send, {type, id = ''}, url) =>
    send('POST', api.getShopProductDetails(type, id), {body: {url, simple}, repeats: true})

/** The shop browser as a page of its own, and as it lies over another page. Nothing else knows the two apart. */
export const forms: Record<'page' | 'overlay', Form> = {
  page: {
    askProduct: details(true),
    askColours: details(false),
    takesSingle: true,
    followsColour: true,
    hasMenus: false,
  },
  overlay: {
    askProduct: (send, {id = ''}, url) => send('GET', api.getProductCart('FEED_ITEM', id, url, true)),
    askColours: (send, {type, id = ''}, url) =>
      send('POST', api.getProductCart(type, id, url, false), {form: {}, repeats: true}),
    takesSingle: false,
    followsColour: false,
    hasMenus: true,
  },
}
