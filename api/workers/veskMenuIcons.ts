import {version} from '@/api/headers'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {getVeskMenuIcons, getVeskMenuIconsFail, getVeskMenuIconsSuccess} from '@/store/veskMenuIcons'

export const getVeskMenuIconsAsync = worker(getVeskMenuIcons, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.veskAppsIconList, {headers: {Accept: version('4.3')}})
  dispatch(answer.ok ? getVeskMenuIconsSuccess(answer.data) : getVeskMenuIconsFail(answer.data))
})
