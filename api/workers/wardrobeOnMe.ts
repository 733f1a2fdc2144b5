import {newest} from '@/api/newest'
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

export const getWardrobeOnMeAsync = worker(getWardrobeOnMe, async ({payload}, {api, send, dispatch}) => {
  const {page, perPage, body, isFavorites} = payload
  const isNewest = ask()
  const address = isFavorites ? api.getWardrobeFavorites : api.getWardrobe
  const answer = await send('GET', address(page, perPage, body))
  if (isNewest()) dispatch(answer.ok ? wardrobeOnMeSuccess({...answer.data, body}) : wardrobeOnMeFail(answer.data))
})

export const updateWardrobeOnMeAsync = worker(updateWardrobeOnMe, ({payload: {id, attributes}}, {dispatch}) =>
  dispatch(updateWardrobeOnMeSuccess(id, attributes)),
)

export const clearWardrobeOnMeAsync = worker(clearWardrobeOnMe, (_, {dispatch}) => {
  ask()
  dispatch(clearWardrobeOnMeSuccess())
})
