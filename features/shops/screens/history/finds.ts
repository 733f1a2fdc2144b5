import type {Amount} from '@/api/records/common'
import type {CartProduct, PageProduct} from '@/api/records/shops'
import {typedAmount} from '@/lib/price'

/** A thing met in a shop, which can be taken over into the wardrobe. */
export type Find = Pick<PageProduct, 'category' | 'size' | 'color' | 'brand'> & {
  id: string
  name?: string | null
  url?: string | null
  image?: string | null
  price?: Amount | null
  sale_price?: Amount | null
  currency?: string | null
  isPicked: boolean
}
export type Finds = readonly Find[]

const most = 5

export const pickedOf = (finds: Finds) => finds.filter(({isPicked}) => isPicked)

/** Puts a product in front. One at the same address goes and leaves its tick; the same title elsewhere is no news. */
export const withSeen = (seen: Finds, product: PageProduct): Finds => {
  const {url, title: name, priceNormal: price, pricePromo: sale_price, ...rest} = product
  if (!url) return seen
  const others = seen.filter(one => one.url !== url)
  if (name && others.some(one => one.name === name)) return seen
  const isPicked = seen.some(one => one.url === url && one.isPicked)
  return [{...rest, id: url, url, name, price, sale_price, isPicked}, ...others]
}

/** A basket is picked as a whole, however much it holds. */
export const inBasket = (products: readonly CartProduct[]): Finds =>
  products.map(({id, name, url, image, price, sale_price, currency}) => {
    return {id: String(id), name, url, image, price, sale_price, currency, isPicked: true}
  })

/** Picks one, while there are fewer than five, or puts it back. */
export const toggled = (finds: Finds, id: string): Finds => {
  const hasRoom = pickedOf(finds).length < most
  return finds.map(one => (one.id === id ? {...one, isPicked: !one.isPicked && hasRoom} : one))
}

export const withoutPicks = (finds: Finds): Finds => finds.map(one => ({...one, isPicked: false}))

/**
 * Most pages name prices for machines, where "45.000" is 45. Others write them as people do, and one that can't be read
 * must not hold up the rest.
 */
const amountOf = (price?: Amount | null) => (typeof price === 'string' ? Number(price) || typedAmount(price) : price)

/** How they come into the wardrobe. */
export const productsOf = (finds: Finds) =>
  finds.map(({name, url, image, price, sale_price, currency}) => ({
    price: amountOf(price),
    state_id: '1',
    final_price: amountOf(sale_price),
    currency,
    name,
    images: [image ?? null],
    url,
  }))
