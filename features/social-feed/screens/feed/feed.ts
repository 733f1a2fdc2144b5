import type {SocialEntry, SocialFeedPage, SwipeVideo} from '@/api/records/social-feed'
import type {Post} from '@/api/records/wall'
import type {Id} from '@/api/route'
import {authorOf} from '@/features/wall/post/author'

/** Likes have as many pages as they say, the feed goes on until one is empty. */
export const rowsOf = (isLiked: boolean, {blocks, debug}: SocialFeedPage) => {
  const total = isLiked ? debug?.pagination?.total_pages || 1 : blocks?.length ? Infinity : 0
  return {items: blocks, info: {total_pages: total}}
}

/** A post's video as the full-screen run begins with it. */
export const videoOf = (post: Post): SwipeVideo => {
  const {id, video, images, meta_data} = post
  return {id, video, video_thumbnail: images?.[0]?.url, user: authorOf(post), ...meta_data}
}

/** Where the products of an entry are found: by its video, or by its first picture. */
export const productsOf = (entry: SocialEntry): {id: Id; type: 'video' | 'image'} | undefined => {
  if (entry.target_type !== 'POST' && entry.target_type !== 'SOCIAL_POST') return undefined
  const {video_id, images} = entry.target
  if (entry.shopping && video_id) return {id: video_id, type: 'video'}
  const picture = entry.images?.[0]?.shopping ? images?.[0]?.id : undefined
  return picture ? {id: picture, type: 'image'} : undefined
}
