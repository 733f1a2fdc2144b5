import type {User} from '@/api/records/auth'
import type {HomeTile} from '@/api/records/home'

/** How many things the member waits for. The member's own counters come first; 0 is one, too. */
export const wantedCount = (
  {link, items_count}: HomeTile,
  user?: Pick<Partial<User>, 'wishlist' | 'price_alert'> | null,
) => {
  const isWishlist = link?.params?.['priceAlertAsc'] === true
  const own = isWishlist ? user?.wishlist : user?.price_alert
  const count = own ?? items_count ?? 0
  const [one, many] = isWishlist ? [' item', ' items'] : [' alert', ' alerts']
  return {count, unit: count === 1 ? one : many}
}

/** What analytics calls a tap on such a tile. */
export const wantedEvent = ({key}: HomeTile) =>
  key ? `open_${key.toLowerCase().replaceAll(' ', '_')}` : 'dashboard_category'
