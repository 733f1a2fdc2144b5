import type {ContentBlock, StaticRecord} from '@/api/records/blocks'
import type {ListedItem} from '@/api/records/items'
import type {SocialTargetType} from '@/api/records/social'
import type {Id} from '@/api/route'

/** A picture of a gallery: what it shows, and what is liked and commented with it. */
export type PhotoItem = {
  /** As the server sent it. */
  item: ListedItem
  block?: ContentBlock
  /** The thing itself, or the block that a picture without a thing of its own stands for. */
  id?: Id
  /** None for what can't be liked. */
  kind?: SocialTargetType
  /** The record that holds its like. */
  record: object
  like?: boolean
  likes?: number
  comments?: number
}

const kinds = new Map<string | undefined, SocialTargetType>([
  ['ITEM', 'items'],
  ['FEED_ITEM', 'feed_items'],
])

/** The kind by which clicks name a thing. */
export const clickKind = ({type}: Pick<ListedItem, 'type'>) => kinds.get(type) ?? type ?? ''

/** What an editor wrote, in a block that has no list. */
export const postOf = (block?: ContentBlock): StaticRecord | undefined => {
  const post = block?.static_data
  return post && !Array.isArray(post) ? post : undefined
}

export const photoItem = (item: ListedItem, block?: ContentBlock): PhotoItem => {
  const kind = kinds.get(item.type)
  if (kind || !block) return {...pick(item), item, block, id: item.id, kind, record: item}
  const {block_id, like, stats} = block.meta_data ?? {}
  const post = postOf(block)
  return {
    item,
    block,
    id: post?.id ?? block_id ?? block.id,
    kind: post?.id ? 'admin_posts' : 'blocks',
    record: block,
    like,
    ...stats,
  }
}

const pick = ({like, likes, comments}: ListedItem) => ({like, likes, comments})

/** What a block shows as pictures: its things that have one, or the single thing that it is about. */
export const picturesOf = (block: ContentBlock): ListedItem[] => {
  const {items, data} = block as ContentBlock<ListedItem>
  if (items) return items.filter(({img}) => img)
  const one = data ?? (postOf(block) as ListedItem | undefined)
  return one ? [one] : []
}
