import type {GuideLinkItem} from '@/api/records/guide'
import {config} from '@/platform/config'
import {colors} from '@/ui/theme/colors'

type GuideMenu = {
  /** What analytics calls it. */
  category: string
  /** Pictures in four columns, or lines of text. */
  layout: 'grid' | 'list'
  ground?: 'card' | 'strip'
  titleColour?: string
  /** Its entries lead to screens, to outside pages, or to either. */
  leadsTo: 'screens' | 'pages' | 'both'
  /** The same screen gets a parameter that changes with each tap. */
  renews?: boolean
}

/** The blocks that are small menus, and all in which they differ. */
export const menus: Record<string, GuideMenu> = {
  NEW_GUIDE_SHOP: {category: 'Shop', layout: 'grid', leadsTo: 'screens'},
  NEW_GUIDE_SECOND_LIFE: {category: 'Care', layout: 'grid', leadsTo: 'screens'},
  NEW_GUIDE_MORE: {category: 'More', layout: 'list', leadsTo: 'screens'},
  NEW_GUIDE_CUSTOM: {category: 'Custom', layout: 'grid', ground: 'strip', leadsTo: 'screens'},
  NEW_GUIDE_ITEMS_I_OWN: {
    category: 'Items I own',
    layout: 'list',
    titleColour: colors.orange,
    leadsTo: 'screens',
    renews: true,
  },
  NEW_GUIDE_WANT_TO_BUY: {category: 'Want to buy', layout: 'list', titleColour: colors.accent, leadsTo: 'screens'},
  NEW_GUIDE_OTHERS_WARDROBES: {category: 'Others wardrobes', layout: 'grid', ground: 'card', leadsTo: 'screens'},
  NEW_GUIDE_CARE: {category: 'Items I dont want', layout: 'list', titleColour: colors.pink, leadsTo: 'both'},
  NEW_GUIDE_VESK_FOR_GOOD: {category: 'Vesk for good', layout: 'grid', ground: 'card', leadsTo: 'pages'},
  NEW_GUIDE_VESK_FOR_BUSINESS: {category: 'Vesk for business', layout: 'list', leadsTo: 'pages'},
}

type Target = {url: string} | {screen: string; params: Record<string, unknown>}

/** Where a tap on an entry leads. Some screens learn that this is a new visit. */
export const targetOf = ({leadsTo, renews}: GuideMenu, {link, link_type}: GuideLinkItem, visit: number): Target => {
  const path = link_type === 'EXTERNAL' ? link?.path : undefined
  if (leadsTo === 'pages') return {url: path || config.webAppUrl}
  if (leadsTo === 'both' && path) return {url: path}
  const params = link?.params && renews ? {...link.params, wardrobeGeneratedTokenRedirect: visit} : link?.params
  return {screen: link?.screen || 'HomeScreen', params: params ?? {}}
}
