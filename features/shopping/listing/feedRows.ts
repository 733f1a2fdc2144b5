import type {ContentBlock} from '@/api/records/blocks'
import type {ListedItem} from '@/api/records/items'
import type {MarketplaceAnswer} from '@/api/records/shopping'

export type Entry = ContentBlock | ListedItem
/** A line of a feed: two products, or one post across the whole width. */
export type FeedRow =
  | {id: string; products: ListedItem[]; post?: undefined}
  | {id: string; products?: undefined; post: ContentBlock<ListedItem>}

const isPost = (entry: Entry): entry is ContentBlock => 'meta_data' in entry || 'static_data' in entry
const keyOf = (entry: Entry) =>
  isPost(entry) ? `post ${entry.meta_data?.block_id ?? entry.id}` : `${entry.type} ${entry.id}`

/** A post between two products that share a line waits until the line is full. Nothing shows twice. */
export const feedRows = (entries: readonly Entry[]) => {
  const rows: FeedRow[] = []
  const waiting: FeedRow[] = []
  const seen = new Set<string>()
  let line: ListedItem[] = []
  const endLine = () => {
    if (line[0]) rows.push({id: keyOf(line[0]), products: line})
    rows.push(...waiting.splice(0))
    line = []
  }
  for (const entry of entries) {
    const id = keyOf(entry)
    if (seen.has(id)) continue
    seen.add(id)
    if (isPost(entry)) waiting.push({id, post: entry as ContentBlock<ListedItem>})
    else line.push(entry)
    if (line.length !== 1) endLine()
  }
  endLine()
  return rows
}

const enough = 10

/** The offers of a page, with the posts of the editors around them. */
export const offersWithPosts = ({items = [], info = {}}: MarketplaceAnswer): Entry[] => {
  const {current_page: page = 1, share_admin_post: first, admin_post: last} = info
  const isLong = items.length >= enough
  if (page > 1) return isLong && last ? [...items, last] : items
  if (isLong) return first && last ? [first, ...items, last] : items
  return items.length && first ? [first, ...items] : items
}
