import {deviceHeaders} from '@/api/headers'
import {useHttpClient} from '@/api/useHttpClient'
import {useAppDispatch} from '@/store'
import {setTip} from '@/store/tips'

/** Asks the server for a tip by its name and shows it, if there is one. Nobody hears of a failure. */
export const useTip = () => {
  const {sendRequest, apiRoutes} = useHttpClient({silent: true})
  const dispatch = useAppDispatch()
  return async (name: string, step = 1) => {
    const tip = await sendRequest(apiRoutes.checkTip(name, step), 'GET', null, null, deviceHeaders(), false, false)
    if (tip?.name) dispatch(setTip(tip))
  }
}
