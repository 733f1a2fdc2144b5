import {deviceHeaders} from '@/api/headers'
import type {Id} from '@/api/route'
import {useHttpClient} from '@/api/useHttpClient'
import {useAppDispatch} from '@/store'
import {setLoader} from '@/store/loader'
import {openAlertMobile} from '@/store/modalAlertMobile'
import {useTranslate} from '../../i18n/useTranslate'
import {selectedFirst} from '../../item/selectedFirst'

type Order = {id: Id; orderType?: string; /** What it holds already. */ items?: readonly Id[]}

/** Adds items to a donation or upcycle order that is still open, and tells the user how it went. */
export const useOrderItems = () => {
  const dispatch = useAppDispatch()
  const translate = useTranslate()
  const {sendRequest, apiRoutes} = useHttpClient()

  return async ({id, orderType, items}: Order, added: readonly Id[]) => {
    dispatch(setLoader(true))
    const url = orderType === 'donate' ? apiRoutes.addDonateOrderItems(id) : apiRoutes.addRecycleOrderItems(id)
    const answer = await sendRequest(url, 'POST', {items: selectedFirst(added, items)}, null, deviceHeaders())
    dispatch(setLoader(false))
    if (answer?.status === 'success')
      dispatch(openAlertMobile('success', translate('Changes have been saved successfully')))
  }
}
