import {checkPlatformCameraPermission, checkPlatformPhotoLibraryPermission} from '@/platform/permissions'
import {requestPicturePermission} from '@/platform/pictures'
import {CameraIcon} from '../icons/CameraIcon'
import {GalleryIcon} from '../icons/GalleryIcon'
import {colors} from '../theme/colors'
import {ActionRow} from './ActionRow'

type Props = {handleChoosePhoto: () => void; handleOpenCamera: () => void; closeModal: () => void}

/** Where a picture comes from; stands in an `ActionsModal`. */
export function ImagePickerModalContent({handleChoosePhoto, handleOpenCamera, closeModal}: Props) {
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
      <ActionRow
        title="Choose Photos"
        icon={<GalleryIcon size={22} color={colors.accent} />}
        onPress={() => void handleChoosePhotoContainer()}
      />
      <ActionRow
        title="Open Camera"
        icon={<CameraIcon size={22} color={colors.accent} />}
        onPress={() => void handleOpenCameraContainer()}
      />
    </>
  )
}
