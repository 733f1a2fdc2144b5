import type {SizeGroup} from '@/api/records/startup'
import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {usePagedList} from '@/ui/lists/usePagedList'

/** The sizes for a gender, by kind. Without a gender nothing is asked. */
export const useSizes = (genderId?: Id | null) => {
  const {items, ...list} = usePagedList(
    () => (genderId === undefined ? undefined : api.getSizes({gender_id: genderId, get_table: 1})),
    {read: answer => ({items: answer as SizeGroup[]})},
  )
  const of = (type: SizeGroup['type']) => items.find(group => group.type === type)?.values ?? []
  return {...list, footwear: of('footwear'), clothes: of('clothes')}
}
