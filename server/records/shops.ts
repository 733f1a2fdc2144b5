import type {ListedItem} from '@/api/records/items'
import type {ProductVariant} from '@/api/records/shops'
import {colors} from '../fixtures/dictionaries'
import {coat} from '../fixtures/shops'
import {shelves} from '../fixtures/shelves'
import {shapeOf} from './products'

const hexOf = (colour: string) => {
  const rgb = colors.find(({value}) => value.toLowerCase() === colour)?.rgb ?? []
  return `#${rgb.map(part => part.toString(16).padStart(2, '0')).join('')}`
}
const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1)

const coloured = (product: ListedItem, colour: string, url: string): ListedItem => {
  const [shape, own] = shapeOf(product)
  return {
    ...product,
    id: Number(`${product.id}${colors.findIndex(({value}) => value.toLowerCase() === colour)}`),
    name: product.name?.replace(RegExp(`\\b${own}\\b`, 'i'), capital(colour)),
    img: `/pictures/garments/${shape}-${colour}.svg`,
    url,
  }
}

const green = '/shops/northline/coat-green'

/** The product at an address, which may come with the server's origin in front. Colours have addresses of their own. */
export const productAt = (address: string): ListedItem | undefined => {
  if (!URL.canParse(address, 'http://shop')) return undefined
  const {pathname, searchParams} = new URL(address, 'http://shop')
  if (pathname === green) return coloured(coat, 'green', green)
  const product = shelves.get(pathname)
  const colour = searchParams.get('colour')
  if (!product || !colors.some(({value}) => value.toLowerCase() === colour)) return product
  return coloured(product, colour!, `${pathname}?colour=${colour}`)
}

/** Finds a product by its id or its address. */
export const productNamed = (ref: string): ListedItem | undefined => {
  const found = productAt(ref)
  if (found || !/^\d+$/.test(ref)) return found
  for (const product of shelves.values()) {
    const id = String(product.id)
    if (id === ref) return product
    const colour = ref.startsWith(id) && colors[Number(ref.slice(id.length))]?.value.toLowerCase()
    if (colour) return productAt(product === coat && colour === 'green' ? green : `${product.url}?colour=${colour}`)
  }
  return undefined
}

type Look = Pick<ProductVariant, 'color' | 'color_hex' | 'variants_missing_info'> & {link: string}

const coatLooks: Look[] = [
  {color: 'Black', link: coat.url},
  {color: 'Black', link: coat.url},
  {color: 'Green', link: green, variants_missing_info: true},
  {color_hex: hexOf('beige'), link: `${coat.url}?colour=beige`},
  {color_hex: hexOf('navy'), link: `${coat.url}?colour=navy`},
]

const looksOf = ({url}: ListedItem): Look[] => {
  const [path] = url!.split('?')
  if (path === coat.url || path === green) return coatLooks
  const [, own] = shapeOf(shelves.get(path!)!)
  const others = ['navy', 'beige', 'green'].filter(colour => colour !== own).slice(0, 2)
  return [own, ...others].map(colour => ({
    color: capital(colour),
    color_hex: hexOf(colour),
    link: colour === own ? path! : `${path}?colour=${colour}`,
  }))
}

const sizes: [shapes: RegExp, sizes: string[]][] = [
  [/boots|trainers|loafers/, ['37', '38', '39', '40', '41']],
  [/bag|tote|scarf|hat|belt/, []],
]
const isBelow = /trousers|jeans|shorts|skirt|mini/

/** All that a shop's page tells about a product. */
export const detailsOf = (product: ListedItem): ProductVariant => {
  const [shape, colour] = shapeOf(product)
  const worn = [`${shape}-${colour}`, isBelow.test(shape) ? 'shirt-white' : 'jeans-navy', 'boots-brown']
  return {
    ...product,
    link: product.url ?? undefined,
    images: [{url: product.img ?? undefined}, {url: `/pictures/outfits/${worn.join('_')}.svg`}],
    sizes: sizes.find(([shapes]) => shapes.test(shape))?.[1] ?? ['S', 'M', 'L'],
    description:
      '<p>Made in small numbers from cloth that lasts, and easy to wear with what you have.</p>' +
      '<h2>Delivery and Returns</h2><ul><li>With you in two to four days</li><li>Free returns for 30 days</li></ul>',
  }
}

/** A product in all its colours; `main` is the one at the address that was asked for. */
export const variantsOf = (product: ListedItem): ProductVariant[] =>
  looksOf(product).map(look => {
    const main = look.link === product.url
    const isShort = look.variants_missing_info && !main
    const {id, type, img} = productAt(look.link)!
    const known = isShort ? {id, type, img} : detailsOf(productAt(look.link)!)
    return {...known, ...look, main, variants_missing_info: isShort}
  })

const alike = [
  /^(coat|trench|parka|jacket)$/,
  /^(dress|slip)$/,
  /^(skirt|mini)$/,
  /^(trousers|jeans|shorts)$/,
  /^(jumper|cardigan)$/,
  /^(shirt|tee)$/,
  /^(boots|trainers|loafers)$/,
  /^(bag|tote)$/,
  /^(scarf|hat|belt)$/,
]

/** Finds what is of the same kind as a product. */
export const isLike = (product: ListedItem) => {
  const kind = alike.find(shapes => shapes.test(shapeOf(product)[0]))
  return (other: Pick<ListedItem, 'img'>) => !!kind?.test(shapeOf(other)[0])
}
