import type {ComponentType} from 'react'

import {Banners} from './blocks/Banners'
import {BusinessHeader} from './blocks/BusinessHeader'
import {Coupons} from './blocks/Coupons'
import {GuideMenuBlock} from './blocks/GuideMenuBlock'
import {ProfileCards} from './blocks/ProfileCards'
import {RecentlyViewed} from './blocks/RecentlyViewed'
import {SearchBar} from './blocks/SearchBar'
import {SelectedBrands} from './blocks/SelectedBrands'
import {StartDigitalising} from './blocks/StartDigitalising'
import {Summary} from './blocks/Summary'
import {TrendingNow} from './blocks/TrendingNow'
import {WardrobeAndConnect} from './blocks/WardrobeAndConnect'
import type {GuideBlockProps} from './guide'
import {menus} from './menus'

/** What draws each type of block. Types that this version doesn't know aren't drawn. */
export const views = new Map<string | undefined, ComponentType<GuideBlockProps<never>>>([
  ['NEW_GUIDE_SUMMARY', Summary],
  ['NEW_GUIDE_WARDROBE', ProfileCards],
  ['NEW_GUIDE_WARDROBE_AND_CONNECT_SOCIAL', WardrobeAndConnect],
  ['NEW_GUIDE_SEARCH', SearchBar],
  ['NEW_GUIDE_START_DIGITALISING', StartDigitalising],
  ['NEW_GUIDE_TRENDING_NOW', TrendingNow],
  ['LAST_SEEN', RecentlyViewed],
  ['NEW_GUIDE_BANNERS', Banners],
  ['SELECTED_BRANDS', SelectedBrands],
  ['COUPONS', Coupons],
  ['NEW_GUIDE_VESK_FOR_BUSINESS_HEADER', BusinessHeader],
  ...Object.keys(menus).map(type => [type, GuideMenuBlock] as const),
])
