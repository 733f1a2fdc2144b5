import type {ComponentType} from 'react'
import {Pressable, View} from 'react-native'

import {checkPlatformCameraPermission, checkPlatformPhotoLibraryPermission} from '@/platform/permissions'
import {requestPicturePermission} from '@/platform/pictures'
import {useTranslate} from '../i18n/useTranslate'
import {CameraIcon} from '../icons/CameraIcon'
import {GalleryIcon} from '../icons/GalleryIcon'
import type {IconProps} from '../icons/Icon'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {size, space, themed} from '../theme/themed'

type Props = {handleChoosePhoto: () => void; handleOpenCamera: () => void; closeModal: () => void}

const useStyles = themed(theme => ({
  row: {width: '100%', minHeight: size.button, alignItems: 'center', justifyContent: 'center'},
  lined: {borderBottomWidth: 1, borderColor: colors.accent},
  pressed: {backgroundColor: theme.themeGrayBackgroundColor},
  group: {width: 150, flexDirection: 'row', alignItems: 'center', gap: space.m},
  label: {fontSize: 14, color: theme.themeMainFontColor},
}))

type RowProps = {label: string; icon: ComponentType<IconProps>; isLined?: boolean; onPress: () => void}

function Row({label, icon: RowIcon, isLined, onPress}: RowProps) {
  const styles = useStyles()
  return (
    <Pressable
      style={({pressed}) => [styles.row, isLined && styles.lined, pressed && styles.pressed]}
      accessibilityRole="button"
      onPress={onPress}
    >
      <View style={styles.group}>
        <RowIcon size={22} color={colors.accent} />
        <Text font="ClashDisplayVariableMedium" style={styles.label}>
          {label}
        </Text>
      </View>
    </Pressable>
  )
}

/** Where a picture comes from; stands in an `ActionsModal`. */
export function ImagePickerModalContent({handleChoosePhoto, handleOpenCamera, closeModal}: Props) {
  const translate = useTranslate()

  const handleChoosePhotoContainer = async () => {
    if (!(await checkPlatformPhotoLibraryPermission())) return closeModal()
    await requestPicturePermission('library')
    closeModal()
    handleChoosePhoto()
  }
  const handleOpenCameraContainer = async () => {
    if (!(await checkPlatformCameraPermission())) return closeModal()
    await requestPicturePermission('camera')
    closeModal()
    handleOpenCamera()
  }

  return (
    <>
      <Row
        label={translate('Choose Photos')}
        icon={GalleryIcon}
        isLined
        onPress={() => void handleChoosePhotoContainer()}
      />
      <Row label={translate('Open Camera')} icon={CameraIcon} onPress={() => void handleOpenCameraContainer()} />
    </>
  )
}
