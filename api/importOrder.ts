import type {Amount} from './records/common'
import type {ImportedProduct, PendingProduct, WardrobeImportOrder} from './records/items'
import type {Id} from './route'

/**
 * The order that brings pending products into the wardrobe. Those of a shop's order go together; of those entered by
 * hand only the last goes, as the ones before it are left over from saves that failed.
 */
export const importOrder = (products: PendingProduct[], id: Id | null = null): WardrobeImportOrder => {
  const [first = {}] = products
  const {order_number, buy_at} = first
  return {
    order: {
      id,
      number: order_number || 'custom',
      buy_at: buy_at || new Date().toISOString(),
      currency: currencyOf(first),
      products: (order_number ? products : products.slice(-1)).map(product => imported(product, !!order_number)),
    },
  }
}

const currencyOf = ({original_currency, currency}: PendingProduct) => original_currency || currency || ''

const imported = (product: PendingProduct, fromShop: boolean): ImportedProduct => ({
  id: product.id || null,
  name: product.name || '',
  price: decimal(product.costPrice || product.price),
  final_price: decimal(product.final_price),
  description: product.description || '',
  currency: currencyOf(product),
  ean: product.ean || '',
  sku: product.sku || '',
  brand: {type: fromShop ? 'string' : 'int', value: product.brand || ''},
  category: product.category || '',
  features: {color: product.color || '', size: product.size || ''},
  state_id: product.state_id || '',
  images: product.images || product.files || [],
  files: product.files || [],
  siblings: product.siblings || {},
  type: product.type || '',
  gender: product.gender || '',
})

// A text without a number gives none, and travels as null.
const decimal = (value?: Amount) => (value ? Number.parseFloat(String(value)) : '')
