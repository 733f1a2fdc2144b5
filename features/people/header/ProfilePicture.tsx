import {useState} from 'react'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Avatar} from '@/ui/images/Avatar'
import {ActionsModal} from '@/ui/overlay/ActionsModal'
import {ImagePickerModalContent} from '@/ui/overlay/ImagePickerModalContent'
import {Touchable} from '@/ui/Touchable'
import {useAvatarChange} from './useAvatarChange'

type Props = {url?: string | null; isOwn: boolean; onShare: () => void; onChange?: () => void}

/** A member's face: of one's own a tap chooses another one, of anybody else it shares the profile. */
export function ProfilePicture({url, isOwn, onShare, onChange}: Props) {
  const translate = useTranslate()
  const [isChoosing, setIsChoosing] = useState(false)
  const {choose, take} = useAvatarChange(onChange)
  const close = () => setIsChoosing(false)
  return (
    <>
      <Touchable
        aria-label={translate(isOwn ? 'Change Picture' : 'Share profile')}
        onPress={isOwn ? () => setIsChoosing(true) : onShare}
      >
        <Avatar url={url} place="profile" />
      </Touchable>
      {isChoosing && (
        <ActionsModal label="Change Picture" handleCancel={close}>
          <ImagePickerModalContent
            handleChoosePhoto={() => void choose()}
            handleOpenCamera={() => void take()}
            closeModal={close}
          />
        </ActionsModal>
      )}
    </>
  )
}
