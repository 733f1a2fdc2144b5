import type {ComponentType} from 'react'

import type {ContentBlock} from '@/api/records/blocks'
import {NewGuidShopByBrands} from './views/NewGuidShopByBrands'
import {NewHomeAddFriends} from './views/NewHomeAddFriends'
import {NewHomeBackToTop} from './views/NewHomeBackToTop'
import {NewHomeBrandsAndFriends} from './views/NewHomeBrandsAndFriends'
import {NewHomeFriendsActivities} from './views/NewHomeFriendsActivities'
import {NewHomeGetInTouch} from './views/NewHomeGetInTouch'
import {NewHomeItemsDontWant} from './views/NewHomeItemsDontWant'
import {NewHomeItemsDontWantNew} from './views/NewHomeItemsDontWantNew'
import {NewHomeItemsOwn} from './views/NewHomeItemsOwn'
import {NewHomeItemsOwnWantBuy} from './views/NewHomeItemsOwnWantBuy'
import {NewHomeItemsWantBuy} from './views/NewHomeItemsWantBuy'
import {NewHomeMarketplace} from './views/NewHomeMarketplace'
import {NewHomeOptionsCarousel} from './views/NewHomeOptionsCarousel'
import {NewHomeOtherWardrobes} from './views/NewHomeOtherWardrobes'
import {NewHomePersonalise} from './views/NewHomePersonalise'
import {NewHomePriceAlertWishlist} from './views/NewHomePriceAlertWishlist'
import {NewHomeProductActions} from './views/NewHomeProductActions'
import {NewHomeProductTags} from './views/NewHomeProductTags'
import {NewHomeRecentlyViewed} from './views/NewHomeRecentlyViewed'
import {NewHomeSearchNew} from './views/NewHomeSearchNew'
import {NewHomeShoppingSearch} from './views/NewHomeShoppingSearch'
import {NewHomeSocial} from './views/NewHomeSocial'
import {NewHomeTrending} from './views/NewHomeTrending'
import {NewHomeTrendingNew} from './views/NewHomeTrendingNew'

/** What draws each type of block. Types that this version doesn't know aren't drawn. */
export const views = new Map<string, ComponentType<{block: ContentBlock<never>}>>([
  ['NEW_HOME_SHOPPING', NewHomeTrendingNew],
  ['NEW_HOME_KESTROW', NewHomeTrendingNew],
  ['NEW_HOME_TRENDING_SHOPPING', NewHomeTrendingNew],
  ['NEW_HOME_TRENDING_MARKETPLACE', NewHomeTrendingNew],
  ['NEW_HOME_TRENDING', NewHomeTrending],
  ['NEW_HOME_OPTIONS_CAROUSEL', NewHomeOptionsCarousel],
  ['NEW_HOME_SEARCH', NewHomeSearchNew],
  ['NEW_HOME_SHOPPING_SEARCH', NewHomeShoppingSearch],
  ['NEW_HOME_SOCIAL', NewHomeSocial],
  ['NEW_HOME_BRANDS_AND_FRIENDS', NewHomeBrandsAndFriends],
  ['NEW_HOME_MARKETPLACE', NewHomeMarketplace],
  ['NEW_HOME_RECENTLY_VIEWED', NewHomeRecentlyViewed],
  ['NEW_HOME_FRIENDS_ACTIVITIES', NewHomeFriendsActivities],
  ['NEW_HOME_SHOP_BY_BRANDS', NewGuidShopByBrands],
  ['NEW_HOME_PRODUCT_TAGS', NewHomeProductTags],
  ['NEW_HOME_PRICE_ALERT_WISHLIST', NewHomePriceAlertWishlist],
  ['NEW_HOME_ITEMS_OWN', NewHomeItemsOwn],
  ['NEW_HOME_ITEMS_OWN_WANT_BUY', NewHomeItemsOwnWantBuy],
  ['NEW_HOME_ITEMS_WANT_BUY', NewHomeItemsWantBuy],
  ['NEW_HOME_ITEMS_DONT_WANT', NewHomeItemsDontWant],
  ['NEW_HOME_ITEMS_DONT_WANT_NEW', NewHomeItemsDontWantNew],
  ['NEW_HOME_OTHERS_WARDROBES', NewHomeOtherWardrobes],
  ['NEW_HOME_PRODUCT_ACTIONS', NewHomeProductActions],
  ['NEW_HOME_PERSONALISE', NewHomePersonalise],
  ['NEW_HOME_ADD_FRIENDS', NewHomeAddFriends],
  ['NEW_HOME_GET_IN_TOUCH', NewHomeGetInTouch],
  ['NEW_HOME_BACK_TO_TOP', NewHomeBackToTop],
])
