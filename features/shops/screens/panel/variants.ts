import {madeFrom} from '@/api/moments'
import type {ProductVariant} from '@/api/records/shops'
import type {Wishable} from '@/features/wishlists/wishTarget'
import type {ShopItem} from '../../routes'

/** A product as far as it is known: in general, and in each colour. */
export type Known = {
  info: ProductVariant
  variants: readonly ProductVariant[]
  /** The place of the chosen one among the variants. */
  chosen?: number
}

/** What the opener of the page knew of the product. */
export const fromItem = ({id, url, type, name, price, sale_price, currency, img}: ShopItem): ProductVariant => ({
  id,
  url,
  type: type as ProductVariant['type'],
  name,
  price,
  sale_price,
  price_currency: currency,
  img,
})

/** The colours that came, one for each page, and which of them the opened page shows; a single one may count as that. */
export const withVariants = (known: Known, loaded: readonly ProductVariant[], takesSingle: boolean): Known => {
  const variants = loaded.filter(({link}, at) => loaded.findIndex(one => one.link === link) === at)
  const main = takesSingle && variants.length === 1 ? 0 : variants.findIndex(one => one.main)
  return {...known, variants, chosen: main < 0 ? undefined : main}
}

const isThere = ([, value]: [string, unknown]) => value !== undefined && value !== null && value !== ''

/** The chosen colour, filled up with what is known of the product in general. */
export const shownOf = ({info, variants, chosen}: Known): ProductVariant => {
  if (chosen === undefined) return info
  return madeFrom(variants[chosen]!, ({price, sale_price, wishlist, price_alert, price_alert_data, ...rest}) => {
    const prices = price ? {price, sale_price} : {}
    // A wish is for one colour, which is known by its page.
    const wishes = {wishlist, price_alert, price_alert_data}
    const own = Object.fromEntries(Object.entries({url: rest.link, ...rest}).filter(isThere))
    return {...info, ...own, ...prices, ...wishes}
  })
}

/** How a colour is told from others: by its name, else by what is shown of it. */
export const colourOf = ({color, color_hex, color_image}: ProductVariant) => color || color_hex || color_image || ''

/** The places of the first variant in each colour. */
export const coloursOf = (variants: readonly ProductVariant[]) =>
  variants.flatMap((one, at) =>
    colourOf(one) && variants.findIndex(other => colourOf(other) === colourOf(one)) === at ? [at] : [],
  )

export const picturesOf = ({images, image, img}: ProductVariant) => {
  const all = images?.flatMap(({url}) => url ?? []) ?? []
  return all.length ? all : [image || img || '']
}

/** The product as lists, wishlists and alerts take it. They know it by its page. */
export const asListed = (product: ProductVariant): Wishable | undefined =>
  product.id === undefined ? undefined : {...product, id: product.id, url: product.link ?? product.url}
