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
  /** A title that stands as it is, such as the name of a wishlist. */
  name?: string
  /** Drawn in place of the title. */
  content?: ReactNode
  /** Replaces going back. */
  onClick?: () => void
  /** There is nowhere to go back to, or a header above leads there. */
  hideBack?: boolean
  rightElement?: ReactNode
  containerStyles?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  row: {width: '100%', minHeight: size.headerRow, flexDirection: 'row', alignItems: 'center'},
  // The arrow begins at the page's margin, as under the logo: 4 into its icon, which stands 10 into the button.
  back: {alignSelf: 'flex-start', marginLeft: space.page - 14},
  content: {flex: 1, paddingRight: space.page},
  title: {flexShrink: 1, paddingVertical: space.s, textAlign: 'center'},
  right: {flexDirection: 'row', justifyContent: 'flex-end', paddingRight: space.page},
  // Equal ones keep the title in the middle of the window.
  side: {flexGrow: 1, flexBasis: 0, minWidth: 50},
  margin: {minWidth: space.page},
})

/** The title of every screen. Forms, pickers and single records have the way back beside it. */
export function MiniHeader({title, name = '', content, onClick, hideBack, rightElement, containerStyles}: Props) {
  const navigation = useContext(NavigationContext)
  const translate = useTranslate()
  const text = name || translate(title)
  const side = !content && [styles.side, hideBack && !rightElement && styles.margin]
  return (
    <View style={[styles.row, containerStyles]}>
      <View style={side}>
        {!hideBack && (
          <IconButton label="Back" style={styles.back} onPress={() => (onClick ? onClick() : navigation?.goBack())}>
            <BackIcon color={colors.accent} />
          </IconButton>
        )}
      </View>
      {content ? (
        <View style={styles.content}>{content}</View>
      ) : (
        !!text && (
          <Text type="title" style={styles.title}>
            {text}
          </Text>
        )
      )}
      <View style={[side, !!rightElement && styles.right]}>{rightElement}</View>
    </View>
  )
}
