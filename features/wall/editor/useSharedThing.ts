import type {SharedThing} from '@/api/records/wall'
import type {Id} from '@/api/route'
import {api} from '@/api/worker'
import {usePagedList} from '@/ui/lists/usePagedList'

/** The thing for which the editor was opened, as its post will show it. */
export const useSharedThing = (type?: SharedThing['type'], id?: Id): SharedThing | undefined => {
  const [item] = usePagedList(() => (type === 'items' && id ? api.singleProduct(id) : undefined), {
    read: answer => ({items: [answer]}),
  }).items
  const [board] = usePagedList(() => (type === 'stylings' && id ? api.editStyling(id) : undefined), {
    version: '3.0',
    read: answer => ({items: [answer]}),
  }).items
  if (item) return {type: 'items', target: item}
  return board && {type: 'stylings', target: board}
}
