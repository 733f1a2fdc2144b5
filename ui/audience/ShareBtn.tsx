import {useState} from 'react'
import {Pressable, View, type StyleProp, type ViewStyle} from 'react-native'

import type {Visibility} from '@/api/records/common'
import {useTranslate} from '../i18n/useTranslate'
import {ChevronDownIcon} from '../icons/ChevronDownIcon'
import {PeopleIcon} from '../icons/PeopleIcon'
import {ActionsModal} from '../overlay/ActionsModal'
import {Text} from '../Text'
import {space, themed} from '../theme/themed'
import {audienceTexts} from './audiences'
import {ChangeVisibilityContent} from './ChangeVisibilityContent'

type Props = {
  newBoardVisibility: Visibility
  setNewBoardVisibility: (visibility: Visibility) => void
  customBtnContainer?: StyleProp<ViewStyle>
}

const useStyles = themed(theme => ({
  button: {flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: 52},
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: theme.isDark ? theme.homeConnectBackground : '#EFEFEF',
  },
  texts: {flex: 1},
  main: {fontSize: 14, lineHeight: 19, color: theme.themeMainFontColor},
  about: {fontSize: 12, lineHeight: 16, color: theme.themeMainFontColor},
}))

const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()

/** Shows with whom a new thing will be shared, and lets the user change it. */
export function ShareBtn({newBoardVisibility, setNewBoardVisibility, customBtnContainer}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  const [isOpen, setIsOpen] = useState(false)
  const name = newBoardVisibility === 'EVERYBODY' ? translate('Public') : capitalised(translate(newBoardVisibility))
  return (
    <>
      <Pressable style={[styles.button, customBtnContainer]} accessibilityRole="button" onPress={() => setIsOpen(true)}>
        <View style={styles.circle}>
          <PeopleIcon size={20} />
        </View>
        <View style={styles.texts}>
          <Text font="ClashDisplayVariableSemibold" style={styles.main}>
            {`${translate('Share with:')} ${name}`}
          </Text>
          <Text style={styles.about}>{translate(audienceTexts[newBoardVisibility])}</Text>
        </View>
        <ChevronDownIcon size={18} />
      </Pressable>
      {isOpen && (
        <ActionsModal handleCancel={() => setIsOpen(false)}>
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
