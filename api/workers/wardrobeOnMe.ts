import {newest} from '@/api/newest'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  clearWardrobeOnMe,
  clearWardrobeOnMeSuccess,
  getWardrobeOnMe,
  updateWardrobeOnMe,
  updateWardrobeOnMeSuccess,
  wardrobeOnMeFail,
  wardrobeOnMeSuccess,
} from '@/store/wardrobeOnMe'

const ask = newest()
/**
 * Changes of items since the wardrobe was asked for. The answer may be older than they are, so it gets them afterwards.
 */
let changes: ReturnType<typeof updateWardrobeOnMe>['payload'][] = []

export const getWardrobeOnMeAsync = worker(getWardrobeOnMe, async ({payload}, {send, dispatch}) => {
  const {page, perPage, body, isFavorites} = payload
  const isNewest = ask()
  changes = []
  const address = isFavorites ? api.getWardrobeFavorites : api.getWardrobe
  const answer = await send('GET', address(page, perPage, body))
  if (!isNewest()) return
  dispatch(answer.ok ? wardrobeOnMeSuccess({...answer.data, body}) : wardrobeOnMeFail(answer.data))
  for (const {id, attributes} of changes.splice(0)) dispatch(updateWardrobeOnMeSuccess(id, attributes))
})

export const updateWardrobeOnMeAsync = worker(updateWardrobeOnMe, ({payload}, {dispatch}) => {
  changes.push(payload)
  dispatch(updateWardrobeOnMeSuccess(payload.id, payload.attributes))
})

export const clearWardrobeOnMeAsync = worker(clearWardrobeOnMe, (_, {dispatch}) => {
  ask()
  dispatch(clearWardrobeOnMeSuccess())
})
