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

export const getWardrobeOnMeAsync = worker(getWardrobeOnMe, async ({payload}, {api, send, dispatch}) => {
  const {page, perPage, body, isFavorites} = payload
  const address = isFavorites ? api.getWardrobeFavorites : api.getWardrobe
  const answer = await send('GET', address(page, perPage, body))
  dispatch(answer.ok ? wardrobeOnMeSuccess({...answer.data, body}) : wardrobeOnMeFail(answer.data))
})

export const updateWardrobeOnMeAsync = worker(updateWardrobeOnMe, ({payload: {id, attributes}}, {dispatch}) =>
  dispatch(updateWardrobeOnMeSuccess(id, attributes)),
)

export const clearWardrobeOnMeAsync = worker(clearWardrobeOnMe, (_, {dispatch}) => dispatch(clearWardrobeOnMeSuccess()))
