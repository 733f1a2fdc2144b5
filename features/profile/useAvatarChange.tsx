import {useState} from 'react'

import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {appPlatform, appVersion} from '@/platform/device'
import {choosePictures, takePicture, type Picture} from '@/platform/pictures'
import {useAppDispatch} from '@/store'
import {setAvatar} from '@/store/auth'
import {getProfileInfo} from '@/store/profileInfo'
import {getProfiles} from '@/store/profiles'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {ActionsModal} from '@/ui/overlay/ActionsModal'
import {ImagePickerModalContent} from '@/ui/overlay/ImagePickerModalContent'

/** Gives the own profile another picture, which the account's list of profiles shows, too. `sheet` asks where from. */
export const useAvatarChange = (onChange?: () => void) => {
  const {send} = useServer({outlives: true})
  const dispatch = useAppDispatch()
  const translate = useTranslate()
  const [isChoosing, setIsChoosing] = useState(false)

  const upload = async (avatar?: Picture) => {
    if (!avatar) return
    const answer = await send('POST', api.uploadAvatar, {form: {avatar}, success: true, blocks: true})
    if (!answer.ok) return
    dispatch(setAvatar(answer.data.avatar))
    dispatch(getProfiles(appPlatform, appVersion))
    dispatch(getProfileInfo(appPlatform, appVersion))
    onChange?.()
  }
  const choose = async () => {
    const [picture] = await choosePictures(1, {crop: 'circle', title: translate('Edit VESK Avatar')})
    await upload(picture)
  }
  const close = () => setIsChoosing(false)
  const sheet = isChoosing && (
    <ActionsModal label="Change Picture" handleCancel={close}>
      <ImagePickerModalContent
        handleChoosePhoto={() => void choose()}
        handleOpenCamera={() => void takePicture({crop: 'original'}).then(upload)}
        closeModal={close}
      />
    </ActionsModal>
  )
  return {changeAvatar: () => setIsChoosing(true), sheet}
}
