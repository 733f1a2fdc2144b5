import {View} from 'react-native'

import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {checkPlatformPhotoLibraryPermission} from '@/platform/permissions'
import {choosePictures, requestPicturePermission} from '@/platform/pictures'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {CameraIcon} from '@/ui/icons/CameraIcon'
import {Avatar} from '@/ui/images/Avatar'
import {colors} from '@/ui/theme/colors'
import {themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {url?: string | null; onSent: (path: string) => void}

const width = 110

const useStyles = themed(theme => ({
  box: {alignSelf: 'center', width, height: width},
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    borderWidth: 2,
    borderColor: theme.themeMainBackgroundColor,
    backgroundColor: colors.deepGreen,
  },
}))

/** The profile's face; a tap chooses another one, which is sent at once. */
export function ProfilePicture({url, onSent}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  const {send} = useServer()

  const change = async () => {
    if (!(await checkPlatformPhotoLibraryPermission())) return
    await requestPicturePermission('library')
    const [file] = await choosePictures(1, {crop: 'circle', title: translate('Edit VESK Avatar')})
    if (!file) return
    const answer = await send('POST', api.uploadFile, {form: {file}, blocks: true})
    if (answer.ok) onSent(answer.data.path)
  }
  return (
    <Touchable style={styles.box} aria-label={translate('Change Picture')} onPress={() => void change()}>
      <Avatar url={url} place={width} />
      <View style={styles.badge}>
        <CameraIcon size={18} color={colors.white} />
      </View>
    </Touchable>
  )
}
