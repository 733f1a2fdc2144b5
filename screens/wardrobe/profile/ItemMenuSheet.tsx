import {deviceHeaders} from '@/api/headers'
import type {WardrobeItem} from '@/api/records/wardrobe'
import type {Id} from '@/api/route'
import {useHttpClient} from '@/api/useHttpClient'
import {useLog} from '@/lib/useLog'
import {useAppDispatch} from '@/store'
import {setLoader} from '@/store/loader'
import {openAlertMobile} from '@/store/modalAlertMobile'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {ChangeStatusModalContentNew} from '@/ui/item/menu/ChangeStatusModalContentNew'
import {ActionsModal} from '@/ui/overlay/ActionsModal'

type Props = {
  item: WardrobeItem
  onClose: () => void
  /** An action was chosen for the item. */
  onChoose: (item: WardrobeItem, action: string) => void
  /** The item has changed on the server. */
  onChange: () => void
}

const wide = {container: {paddingTop: 20}, content: {width: '100%'}} as const

/** The menu of an item of the own profile. */
export function ItemMenuSheet({item, onClose, onChoose, onChange}: Props) {
  const dispatch = useAppDispatch()
  const translate = useTranslate()
  const log = useLog()
  const {sendRequest, apiRoutes} = useHttpClient()

  const deleteStatus = async (id: Id, status: string) => {
    dispatch(setLoader(true))
    const body = {status: 0, ids: [id]}
    const answer = await sendRequest(apiRoutes.wardrobeProductAction(status), 'POST', body, null, deviceHeaders())
    dispatch(setLoader(false))
    if (answer?.status !== 'success') return
    dispatch(openAlertMobile('success', translate('Changes have been saved successfully')))
    log('category_remove_item', {place: 'My Profile', item_id: id})
    onChange()
    onClose()
  }

  return (
    <ActionsModal handleCancel={onClose} customStyles={wide}>
      <ChangeStatusModalContentNew
        selectedItemToRunAction={item}
        hideModalAction={onClose}
        handleActionModalSingleClick={(chosen, action) => {
          onClose()
          onChoose(chosen, action)
        }}
        deleteStatusFromProduct={deleteStatus}
      />
    </ActionsModal>
  )
}
