import {worker} from '@/api/worker'
import {withQuery} from '@/api/route'
import {api} from '@/api/table'
import {
  getCharityDonationTypes,
  getCharityDonationTypesFail,
  getCharityDonationTypesSuccess,
  getSchoolOptionTypes,
  getSchoolOptionTypesFail,
  getSchoolOptionTypesSuccess,
} from '@/store/veskState'

export const getCharityDonationTypesAsync = worker(
  getCharityDonationTypes,
  async ({payload: {check_is_active}}, {send, dispatch}) => {
    const answer = await send('GET', withQuery(api.getCharityDonationTypes, {check_is_active}))
    if (!answer.ok) console.log('What charities take did not load:', answer.status)
    dispatch(answer.ok ? getCharityDonationTypesSuccess(answer.data) : getCharityDonationTypesFail(answer))
  },
)

export const getSchoolOptionTypesAsync = worker(
  getSchoolOptionTypes,
  async ({payload: {check_is_active}}, {send, dispatch}) => {
    const answer = await send('GET', withQuery(api.getSchoolIcons, {check_is_active}))
    if (!answer.ok) console.log('What schools take did not load:', answer.status)
    dispatch(answer.ok ? getSchoolOptionTypesSuccess(answer.data) : getSchoolOptionTypesFail(answer))
  },
)
