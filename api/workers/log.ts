import {anonymous, anyDevice} from '@/api/headers'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {userAgent} from '@/platform/device'
import {environment} from '@/platform/environment'
import {addLog} from '@/store/log'
import {getAuth, getPluginUUID} from '@/store/selectors'

const mobile = /^VESK\/|android.+mobile|blackberry|iphone|ipod|iemobile|opera mini|palm|symbian|windows ce/i

export const addLogAsync = worker(addLog, ({payload: view}, {send, getState}) => {
  const plugin_uuid = getPluginUUID(getState())
  if (!plugin_uuid) return
  const body = {
    email: getAuth(getState()).user?.email,
    city: '',
    country: '',
    ip: '',
    lat: 0,
    lng: 0,
    region: '',
    ...environment(),
    browser_name: '',
    type: mobile.test(userAgent) ? 'mobile' : 'desktop',
    view,
    plugin_uuid,
  }
  void send('POST', api.log, {body, headers: {...anonymous, ...anyDevice}})
})
