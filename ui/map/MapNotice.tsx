import type {StyleProp, ViewStyle} from 'react-native'
import {View} from 'react-native'

import {useTranslate} from '../i18n/useTranslate'
import {Text} from '../Text'
import {radius, space, themed} from '../theme/themed'

const useStyles = themed(theme => ({
  notice: {
    pointerEvents: 'none',
    alignSelf: 'center',
    marginHorizontal: space.page,
    paddingVertical: space.m,
    paddingHorizontal: space.l,
    borderRadius: radius.sheet,
    backgroundColor: theme.themeMainBackgroundColor,
  },
  text: {textAlign: 'center'},
}))

/** Says on a map what it lacks. */
export function MapNotice({text, style}: {text: string; style?: StyleProp<ViewStyle>}) {
  const styles = useStyles()
  const translate = useTranslate()
  return (
    <View role="status" style={[styles.notice, style]}>
      <Text type="chip" style={styles.text}>
        {translate(text)}
      </Text>
    </View>
  )
}
