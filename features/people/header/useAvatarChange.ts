import {useServer} from '@/api/useServer'
import {appPlatform, appVersion} from '@/platform/device'
import {choosePictures, takePicture, type Picture} from '@/platform/pictures'
import {useAppDispatch} from '@/store'
import {setAvatar} from '@/store/auth'
import {getProfileInfo} from '@/store/profileInfo'
import {getProfiles} from '@/store/profiles'
import {useTranslate} from '@/ui/i18n/useTranslate'

/** Gives the own profile another picture, which the account's list of profiles shows, too. */
export const useAvatarChange = (onChange?: () => void) => {
  const {api, send} = useServer({outlives: true})
  const dispatch = useAppDispatch()
  const translate = useTranslate()

  const upload = async (avatar?: Picture) => {
    if (!avatar) return
    const answer = await send('POST', api.uploadAvatar, {
      form: {avatar},
      blocks: true,
      success: 'Changes have been saved successfully',
    })
    if (!answer.ok) return
    dispatch(setAvatar(answer.data.avatar))
    dispatch(getProfiles(appPlatform, appVersion))
    dispatch(getProfileInfo(appPlatform, appVersion))
    onChange?.()
  }
  return {
    choose: async () => {
      const [picture] = await choosePictures(1, {crop: 'circle', title: translate('Edit VESK Avatar')})
      await upload(picture)
    },
    take: async () => upload(await takePicture({crop: 'circle', title: translate('Edit VESK Avatar')})),
  }
}
