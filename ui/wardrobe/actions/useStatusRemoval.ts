import {deviceHeaders} from '@/api/headers'
import type {Id} from '@/api/route'
import {useHttpClient} from '@/api/useHttpClient'
import {useLog} from '@/lib/useLog'
import {useAppDispatch} from '@/store'
import {setLoader} from '@/store/loader'
import {openAlertMobile} from '@/store/modalAlertMobile'
import {useTranslate} from '../../i18n/useTranslate'

/** Ends an action that runs on an item, and tells the user how it went; `onDone` is called when it has ended. */
export const useStatusRemoval = (place: string, onDone: () => void) => {
  const dispatch = useAppDispatch()
  const translate = useTranslate()
  const log = useLog()
  const {sendRequest, apiRoutes} = useHttpClient()

  return async (id: Id, status: string) => {
    dispatch(setLoader(true))
    const body = {status: 0, ids: [id]}
    const answer = await sendRequest(apiRoutes.wardrobeProductAction(status), 'POST', body, null, deviceHeaders())
    dispatch(setLoader(false))
    if (answer?.status !== 'success') return
    dispatch(openAlertMobile('success', translate('Changes have been saved successfully')))
    log('category_remove_item', {place, item_id: id})
    onDone()
  }
}
