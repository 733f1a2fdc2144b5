import type {Amount} from '@/api/records/common'
import type {CartProduct, GoneStatus, PageProduct} from '@/api/records/shops'
import {isWebPage} from '../opened'

/** What a page tells. A product of null takes back the one before. */
type PageMessage = {gone?: GoneStatus; cart?: CartProduct[]; product?: PageProduct | null}

type Fields = Record<string, unknown>

// Any page may send anything.
const most = 100
const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
const plain = (value: unknown): Amount | undefined =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined
const text = (value: unknown) => plain(value)?.toString()
const address = (value: unknown) => (typeof value === 'string' && isWebPage(value) ? value : undefined)

const currencies = ['GBP', 'EUR', 'USD'] as const

const lineOf = (line: Fields): CartProduct => ({
  name: text(line.name) ?? null,
  url: address(line.url) ?? null,
  image: address(line.image) ?? null,
  price: plain(line.price) ?? null,
  sale_price: plain(line.sale_price) ?? null,
  currency: currencies.find(one => one === line.currency) ?? null,
})

/** A basket, of which each name is kept once, with the place that it had. */
const cartOf = (lines: unknown[]) => {
  const products = lines.slice(0, most).map((line, id) => ({...lineOf(isRecord(line) ? line : {}), selected: true, id}))
  return products.filter(({name}, at) => products.findIndex(one => one.name === name) === at)
}

const productOf = (told: Fields): PageProduct | undefined => {
  const url = address(told.url)
  if (!url) return undefined
  return {
    url,
    title: text(told.title),
    image: address(told.image),
    priceNormal: plain(told.priceNormal),
    pricePromo: plain(told.pricePromo),
    currency: text(told.currency),
    category: text(told.category),
    size: text(told.size),
    color: text(told.color),
    brand: text(told.brand),
  }
}

export const parsed = (data: string): unknown => {
  try {
    return JSON.parse(data)
  } catch {
    return undefined
  }
}

export const readMessage = (data: string): PageMessage => {
  const said = parsed(data)
  if (!isRecord(said)) return {}
  const {itemNotActive, type, page, productsInCart, productViewChecker, product} = said
  const isCart = (page === 'cart' || page === 'checkout') && Array.isArray(productsInCart)
  const isCleared = !('itemNotActive' in said) && product === null
  return {
    gone: itemNotActive === true && (type === 'SOLD' || type === 'UNAVAILABLE') ? type : undefined,
    cart: isCart ? cartOf(productsInCart) : undefined,
    product: isCleared ? null : productViewChecker && isRecord(product) ? productOf(product) : undefined,
  }
}
