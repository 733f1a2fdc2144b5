import {useAppDispatch} from '@/store'
import {setLoader} from '@/store/loader'
import {openAlertMobile} from '@/store/modalAlertMobile'
import {useTranslate} from './i18n/useTranslate'

/** Sends a change while nothing else can be touched, and tells the user how it went. Gives true when it was saved. */
export const useSave = () => {
  const dispatch = useAppDispatch()
  const translate = useTranslate()

  return async (send: () => Promise<{status?: string} | undefined>, isQuiet = false) => {
    dispatch(setLoader(true))
    const answer = await send().catch(({message}: Error) => void dispatch(openAlertMobile('error', translate(message))))
    dispatch(setLoader(false))
    const isSaved = answer?.status === 'success'
    if (isSaved && !isQuiet) dispatch(openAlertMobile('success', translate('Changes have been saved successfully')))
    return isSaved
  }
}
