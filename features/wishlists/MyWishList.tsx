import type {ReactElement} from 'react'

import {useAppSelector} from '@/store'
import type {PriceAlertItem} from './alerts/priceAlertItem'
import {AlertRows} from './rows/AlertRows'
import {Collections} from './rows/Collections'

export type WishlistTabProps = {
  isMyWardrobeView?: boolean
  foreignUserProfileName?: string
  /** 0 the price-alert wishlists, 1 the others; without it all of them. */
  currentWishlistTabIndex?: number
  /** The wishlists of the people whom the user follows. */
  isFriendsWishlists?: boolean
  /** The user's price alerts instead of wishlists. */
  isPriceAlertTab?: boolean
  /** Another number loads the list again. */
  handleListRefresh?: number
  /** Hears how many wishlists there are. */
  setMyWishlistCount?: (count: number) => void
  /** The user wants to change the price alert of this product. */
  setActivePriceAlertItem?: (item: PriceAlertItem) => void
  /** Opens the pages of shops over this one. */
  form?: 'overlay'
  /** Stands above the list, and scrolls with it. */
  header?: ReactElement
}

/** The wishlists, or the price alerts, of the user or of somebody else. */
export function MyWishList(props: WishlistTabProps) {
  const isLoggedIn = useAppSelector(state => state.auth.isLoggedIn)
  if (!isLoggedIn) return null
  return props.isPriceAlertTab ? <AlertRows {...props} /> : <Collections {...props} />
}
