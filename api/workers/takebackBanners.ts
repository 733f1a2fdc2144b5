import {version} from '@/api/headers'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {getTakeBackBanners, takeBackBannersFail, takeBackBannersSuccess} from '@/store/takebackBanners'

export const getTakebackBannersAsync = worker(getTakeBackBanners, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.getTakeBackScreenData, {headers: {Accept: version('3.0')}})
  dispatch(answer.ok ? takeBackBannersSuccess(answer.data) : takeBackBannersFail(answer.data))
})
