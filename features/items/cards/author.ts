import type {ListedItem} from '@/api/records/items'
import {shortened} from '@/lib/shortened'

/** What the line below a product's picture says of where it comes from. */
export const authorOf = ({type, name, seller, sellerType, charity, feed_owner}: ListedItem) => {
  const isItem = type === 'ITEM' && !!name
  const sold =
    seller?.username && (charity?.id ? `${shortened(seller.username, 10)} for ${charity.username}` : seller.username)
  const {city, country} = seller?.shopping_details ?? {}
  return {
    authorName: isItem ? name : sold || feed_owner?.username,
    authorType: isItem ? undefined : sellerType,
    authorLocation: city?.name ? [city.name, country?.name].filter(Boolean).join(', ') : feed_owner?.localization,
    description: seller?.location,
  }
}

/** What a product costs, and in which currency; nothing while it is only swapped. */
export const priceOf = ({price, actual_price, actual_currency = '', statuses}: ListedItem) => {
  const shown = Number(actual_price) > 0 ? actual_price : !statuses?.swap && Number(price) > 0 ? price : undefined
  return {amount: shown, currency: actual_currency}
}
