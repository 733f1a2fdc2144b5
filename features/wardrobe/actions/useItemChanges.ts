import type {Visibility} from '@/api/records/common'
import type {WardrobeItem} from '@/api/records/wardrobe'
import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {useAppDispatch} from '@/store'
import {deleteFromWardrobeOnMe, updateWardrobeOnMe} from '@/store/wardrobeOnMe'

/**
 * Changes an item of the own wardrobe on the server, and then in the own profile's stored list. Each gives true when it
 * is done.
 */
export const useItemChanges = () => {
  const dispatch = useAppDispatch()
  const {send} = useServer({outlives: true})

  return {
    deleteItem: async (id: Id) => {
      const options = {success: 'Your item has been deleted', mayBeGone: true}
      const {ok} = await send('DELETE', api.deleteWardrobeProduct(id), options)
      if (ok) dispatch(deleteFromWardrobeOnMe(id))
      return ok
    },
    changeVisibility: async (id: Id, visibility: Visibility) => {
      const {ok} = await send('PUT', api.updateWardrobeProductVisibility, {body: {ids: [id], visibility}})
      if (ok) dispatch(updateWardrobeOnMe(id, {visibility}))
      return ok
    },
    /** Ends a resale, a swap, a donation or an upcycle of the item. */
    endStatus: async (
      {id, statuses}: Pick<WardrobeItem, 'id' | 'statuses'>,
      status: string,
      told?: {success: true; blocks: true},
    ) => {
      const {ok} = await send('POST', api.wardrobeProductAction(status), {body: {status: 0, ids: [id]}, ...told})
      if (ok) dispatch(updateWardrobeOnMe(id, {statuses: {...statuses, [status]: 0}}))
      return ok
    },
  }
}
