import type {ShoppingFilters} from '@/api/records/shopping'
import type {Id, Query} from '@/api/route'
import {formatFilters} from '../filters/queries'

/** Whose offers are listed. The first that is set counts; without any it is the whole marketplace. */
export type Variant = {
  /** A charity's own. */
  isCharityProfile?: boolean
  isShopProfile?: boolean
  isSchoolProfile?: boolean
  /** What was given to charities. */
  isCharityMarketplace?: boolean
  isSchoolMarketplace?: boolean
}

export type OffersQuestion = Variant & {
  filters: ShoppingFilters
  /** The user name of the one seller. */
  customSeller?: string
  /** What the screen around searches for. */
  customPhrase?: string
  /** A short list of the latest ones. */
  isLastAddedOffers?: boolean
  adminPostId?: Id
  sessionId?: string
}

const newest = {sort: 'updated_at', direction: 'desc', status: 'resell'}
const open = {bought: 0, swapped: 0}
const small = {...open, size_column: 'uk', img_size: '250x250'}
const unworn = {states: 'new_with_tags,new_without_tags'}

/** What a listing asks for; the keys of its variant win over the filters. */
export const offersQuery = (page: number, {filters, ...asked}: OffersQuestion): Query => {
  const {customSeller, customPhrase: phrase, isLastAddedOffers} = asked
  const all = formatFilters(filters, phrase)
  const {phrase: _, ...silent} = all
  const {seller, ...others} = all
  const short = (per_page: number) => (isLastAddedOffers ? {per_page} : {})

  if (asked.isCharityProfile) return {page, ...others, ...newest, ...small, charity: seller, ...short(9)}
  if (asked.isShopProfile) return {page, ...silent, ...newest, ...unworn, ...small, shop: phrase || true, ...short(10)}
  if (asked.isSchoolProfile) return {page, ...all, seller: '', school: customSeller}
  if (asked.isCharityMarketplace)
    return {page, ...silent, ...newest, ...unworn, ...small, charity: phrase || true, profile: true, ...short(9)}
  if (asked.isSchoolMarketplace) return {page, ...small, school: true, profile: true, ...short(9)}
  return {
    page,
    ...all,
    ...open,
    size_column: 'international,uk,eu',
    img_size: '400x400',
    session_id: asked.sessionId,
    admin_post_id: asked.adminPostId || undefined,
  }
}
