import type {WishlistCollection} from '@/api/records/wishlists'

/** Price alerts lie in a wishlist of their own. It fills itself, and nobody can change or share it. */
export const isOfAlerts = ({collection_name}: Pick<WishlistCollection, 'collection_name'>) =>
  collection_name === 'Price Alerts'
