import type {CartProduct, PageProduct, SiteVisit} from '@/api/records/shops'
import type {Id} from '@/api/route'
import type {Opened} from '../opened'

/** What the site history learns: a product, a whole basket, or an address that shows neither. */
export type Met =
  | {kind: 'product'; product: PageProduct}
  | {kind: 'cart'; products: CartProduct[]}
  | {kind: 'address'; url: string; isFirst: boolean}

/** The host of an address. Without "http" in front there is none. */
export const getDomain = (url = '') => /^https?:\/\/([^/?#]*)/i.exec(url)?.[1] || null

const productsOf = (met: Met) => {
  if (met.kind === 'cart') return met.products
  if (met.kind === 'address') return [{url: met.url}]
  const {url, image, title: name, priceNormal: price, pricePromo: sale_price} = met.product
  return [{url, image, name, price, sale_price}]
}

type From = Pick<Opened, 'url' | 'id' | 'fromTestScreen'>

/** How it is filed: under the shop that was opened, also when it is another one's by now. */
export const saveBody = (met: Met, {url, id, fromTestScreen}: From, actionId: Id): SiteVisit => {
  const isUnseen = met.kind === 'address' && met.isFirst && met.url === url && (id !== undefined || fromTestScreen)
  return {
    products: productsOf(met),
    session_action_id: actionId,
    cart: met.kind === 'cart' ? 1 : 0,
    domain: getDomain(url),
    ...(isUnseen && {js_product_view: 0}),
  }
}
