import {NavigationContext} from '@react-navigation/native'
import {useContext, type ReactNode} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'

import {IconButton} from '../forms/IconButton'
import {useTranslate} from '../i18n/useTranslate'
import {BackIcon} from '../icons/BackIcon'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {size, space} from '../theme/themed'

type Props = {
  title?: string
  /** Drawn in place of the title. */
  content?: ReactNode
  /** Replaces going back. */
  onClick?: () => void
  /** There is nowhere to go back to. */
  hideBack?: boolean
  rightElement?: ReactNode
  containerStyles?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  row: {width: '100%', minHeight: size.headerRow, flexDirection: 'row', alignItems: 'center'},
  // The arrow begins at the page's margin, as under the logo: 4 into its icon, which stands 10 into the button.
  back: {zIndex: 1, marginLeft: space.page - 14},
  middle: {position: 'absolute', left: 0, right: 0, paddingHorizontal: 50},
  content: {flex: 1, paddingRight: space.l},
  title: {textAlign: 'center'},
  right: {zIndex: 1, marginLeft: 'auto', paddingRight: space.l},
})

/** A title with the way back, for forms, pickers and single records. */
export function MiniHeader({title, content, onClick, hideBack, rightElement, containerStyles}: Props) {
  const navigation = useContext(NavigationContext)
  const translate = useTranslate()
  return (
    <View style={[styles.row, containerStyles]}>
      {!hideBack && (
        <IconButton label="Back" style={styles.back} onPress={() => (onClick ? onClick() : navigation?.goBack())}>
          <BackIcon color={colors.accent} />
        </IconButton>
      )}
      {content ? (
        <View style={styles.content}>{content}</View>
      ) : (
        !!title && (
          <View style={styles.middle} pointerEvents="none">
            <Text type="title" style={styles.title} numberOfLines={1}>
              {translate(title)}
            </Text>
          </View>
        )
      )}
      {rightElement ? <View style={styles.right}>{rightElement}</View> : null}
    </View>
  )
}
