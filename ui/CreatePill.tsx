import type {StyleProp, ViewStyle} from 'react-native'

import {useTranslate} from './i18n/useTranslate'
import {GalleryIcon} from './icons/GalleryIcon'
import {Text} from './Text'
import {colors} from './theme/colors'
import {radius, space, themed} from './theme/themed'
import {Touchable} from './Touchable'

type Props = {label: string; onPress: () => void; customStyles?: StyleProp<ViewStyle>}

const useStyles = themed(theme => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 30,
    marginHorizontal: 15,
    marginVertical: space.m,
    paddingHorizontal: space.l,
    borderRadius: radius.pill,
    backgroundColor: theme.isDark ? '#e3e2df' : '#dfddd6',
  },
  text: {color: theme.isDark ? colors.text : '#707070'},
}))

/** Invites a member to make something with pictures: a post, an outfit. */
export function CreatePill({label, onPress, customStyles}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  return (
    <Touchable style={[styles.pill, customStyles]} hitSlop={7} onPress={onPress}>
      <Text type="note" style={styles.text}>
        {translate(label)}
      </Text>
      <GalleryIcon size={16} color={colors.accent} />
    </Touchable>
  )
}
