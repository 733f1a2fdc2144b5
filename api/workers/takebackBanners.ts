import {version} from '@/api/headers'
import {worker} from '@/api/worker'
import {getTakeBackBanners, takeBackBannersFail, takeBackBannersSuccess} from '@/store/takebackBanners'

export const getTakebackBannersAsync = worker(getTakeBackBanners, async (_, {api, send, dispatch}) => {
  const answer = await send('GET', api.getTakeBackScreenData, {headers: {Accept: version('3.0')}})
  dispatch(answer.ok ? takeBackBannersSuccess(answer.data) : takeBackBannersFail(answer.data))
})
