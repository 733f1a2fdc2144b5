import {version} from '@/api/headers'
import {worker} from '@/api/worker'
import {getVeskMenuIcons, getVeskMenuIconsFail, getVeskMenuIconsSuccess} from '@/store/veskMenuIcons'

export const getVeskMenuIconsAsync = worker(getVeskMenuIcons, async (_, {api, send, dispatch}) => {
  const answer = await send('GET', api.veskAppsIconList, {headers: {Accept: version('4.3')}})
  dispatch(answer.ok ? getVeskMenuIconsSuccess(answer.data) : getVeskMenuIconsFail(answer.data))
})
