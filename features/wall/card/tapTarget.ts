import {postOf, type PhotoItem} from '../gallery/photoItem'

type Target = {
  /** A page outside of the app. */
  url?: string
  screen?: string
  params?: Record<string, unknown>
  /** The thing's own page. */
  isThing?: boolean
}

// Their pictures are no things with a page of their own.
const leadNowhere = ['BANNER', 'SELECTED_BRANDS', 'COUPON']

/** Where a tap on a card's picture leads. */
export const tapTarget = ({item, block, kind}: Pick<PhotoItem, 'item' | 'block' | 'kind'>): Target => {
  const {url, link} = item
  const page = url || (postOf(block)?.link_type === 'EXTERNAL' && link?.path)
  if (page) return {url: page}
  if (link?.screen) return {screen: link.screen, params: link.params}
  const isThing = kind !== 'admin_posts' && !leadNowhere.includes(block?.meta_data?.block_type_name ?? '')
  return {isThing}
}
