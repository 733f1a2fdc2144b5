import {useState} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

import type {Visibility} from '@/api/records/common'
import {capitalised} from '@/lib/capitalised'
import {MenuRow} from '../forms/MenuRow'
import {useTranslate} from '../i18n/useTranslate'
import {PeopleIcon} from '../icons/PeopleIcon'
import {ActionsModal} from '../overlay/ActionsModal'
import {audienceTexts} from './audiences'
import {ChangeVisibilityContent} from './ChangeVisibilityContent'

type Props = {
  newBoardVisibility: Visibility
  setNewBoardVisibility: (visibility: Visibility) => void
  customBtnContainer?: StyleProp<ViewStyle>
}

/** Shows with whom a new thing will be shared, and lets the user change it. */
export function ShareBtn({newBoardVisibility, setNewBoardVisibility, customBtnContainer}: Props) {
  const translate = useTranslate()
  const [isOpen, setIsOpen] = useState(false)
  const name = newBoardVisibility === 'EVERYBODY' ? translate('Public') : capitalised(translate(newBoardVisibility))
  return (
    <>
      <MenuRow
        name={`${translate('Share with:')} ${name}`}
        about={audienceTexts[newBoardVisibility]}
        icon={<PeopleIcon size={20} />}
        isOpen={isOpen}
        style={customBtnContainer}
        onPress={() => setIsOpen(true)}
      />
      {isOpen && (
        <ActionsModal label="Audience" handleCancel={() => setIsOpen(false)}>
          <ChangeVisibilityContent
            productVisibility={newBoardVisibility}
            handleSetProductVisibility={visibility => {
              setNewBoardVisibility(visibility)
              setIsOpen(false)
            }}
          />
        </ActionsModal>
      )}
    </>
  )
}
