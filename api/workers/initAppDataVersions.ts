import {version} from '@/api/headers'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  getInitAppDataVersions,
  getInitAppDataVersionsFail,
  getInitAppDataVersionsSuccess,
} from '@/store/initAppDataVersions'

export const getInitAppDataVersionsAsync = worker(getInitAppDataVersions, async ({payload}, {send, dispatch}) => {
  const {oldInitAppDataVersions, compareInitAppDataVersions} = payload
  const answer = await send('GET', api.initAppDataVersions, {headers: {Accept: version('4.1')}})
  if (!answer.ok) {
    console.debug('The versions of the dictionaries did not load.')
    return dispatch(getInitAppDataVersionsFail(answer.data))
  }
  const {items} = answer.data
  try {
    if (oldInitAppDataVersions) compareInitAppDataVersions?.(oldInitAppDataVersions, items)
  } catch (error) {
    // The old list stays, so that the next start compares again.
    console.debug('The versions of the dictionaries were not compared:', error)
    return dispatch(getInitAppDataVersionsFail())
  }
  return dispatch(getInitAppDataVersionsSuccess(items))
})
