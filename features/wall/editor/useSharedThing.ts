import type {SharedThing} from '@/api/records/wall'
import type {Id} from '@/api/route'
import {useRecord} from '@/api/useRecord'
import {api} from '@/api/worker'

/** The item or board for which the editor was opened, as its post will show it. */
export const useSharedThing = (type?: SharedThing['type'], id?: Id): SharedThing | undefined => {
  const {record: item} = useRecord(type === 'items' && id ? api.singleProduct(id) : undefined)
  const {record: board} = useRecord(type === 'stylings' && id ? api.editStyling(id) : undefined, {version: '3.0'})
  if (item) return {type: 'items', target: item}
  return board && {type: 'stylings', target: board}
}
