import type {SharedThing} from '@/api/records/wall'
import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {postOf} from '../gallery/photoItem'

/** The thing for which the editor was opened, as its post will show it. Posts and blocks can't be asked for alone. */
export const useSharedThing = (type?: SharedThing['type'], id?: Id): SharedThing | undefined => {
  const {record: item} = useRecord(type === 'items' && id ? api.singleProduct(id) : undefined)
  const {record: board} = useRecord(type === 'stylings' && id ? api.editStyling(id) : undefined, {version: '3.0'})
  const {record: block} = useRecord(type === 'admin_posts' && id ? api.adminPost(id) : undefined, {version: '3.0'})
  const post = postOf(block)
  if (post) return {type: 'admin_posts', target: {...post, image: {url: post.img}}}
  if (item) return {type: 'items', target: item}
  return board && {type: 'stylings', target: board}
}
