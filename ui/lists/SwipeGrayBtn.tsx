import type {ReactNode} from 'react'
import {View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native'

import {useTranslate} from '../i18n/useTranslate'
import {Text} from '../Text'
import {radius, size, space, themed} from '../theme/themed'
import {Touchable} from '../Touchable'

type Props = {
  handleClick: () => void
  disabled?: boolean
  /** What the panel shows: icons and texts. */
  text: ReactNode
  hint?: string
  customStyles?: StyleProp<ViewStyle>
  customHintStyles?: StyleProp<TextStyle>
}

const useStyles = themed(theme => ({
  box: {width: '85%', alignSelf: 'center'},
  panel: {
    minHeight: size.touch,
    alignItems: 'center',
    justifyContent: 'center',
    padding: space.m,
    borderRadius: radius.card,
    backgroundColor: theme.themeGrayBackgroundColor,
  },
  hint: {marginTop: space.s, textAlign: 'center'},
}))

/** A wide grey button of the menus that come up from below. */
export function SwipeGrayBtn({handleClick, disabled, text, hint, customStyles, customHintStyles}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  return (
    <View style={[styles.box, customStyles]}>
      <Touchable style={styles.panel} disabled={disabled} onPress={handleClick}>
        {text}
      </Touchable>
      {!!hint && (
        <Text type="tag" font="ClashDisplayVariableRegular" style={[styles.hint, customHintStyles]}>
          {translate(hint)}
        </Text>
      )}
    </View>
  )
}
