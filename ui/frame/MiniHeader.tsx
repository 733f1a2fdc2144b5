import {NavigationContext} from '@react-navigation/native'
import {useContext, type ReactNode} from 'react'
import {Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle} from 'react-native'

import {space} from '../theme/themed'

type Props = {
  title?: string
  /** Drawn in place of the title. */
  content?: ReactNode
  /** Replaces going back. */
  onClick?: () => void
  rightElement?: ReactNode
  containerStyles?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  row: {width: '100%', height: 50, flexDirection: 'row', alignItems: 'center'},
  back: {zIndex: 1, width: 50, height: 50, alignItems: 'center', justifyContent: 'center'},
  title: {position: 'absolute', left: 50, right: 50, textAlign: 'center', fontSize: 22, color: '#3D996E'},
  right: {marginLeft: 'auto', paddingRight: space.l},
})

/** A title with the way back, for forms, pickers and single records. */
export function MiniHeader({title, content, onClick, rightElement, containerStyles}: Props) {
  const navigation = useContext(NavigationContext)
  return (
    <View style={[styles.row, containerStyles]}>
      <Pressable
        style={styles.back}
        accessibilityRole="button"
        accessibilityLabel="Back"
        onPress={onClick ?? (() => navigation?.goBack())}
      >
        <Text style={{fontSize: 24, color: '#3D996E'}}>←</Text>
      </Pressable>
      {content ? (
        <View style={{flex: 1}}>{content}</View>
      ) : (
        !!title && (
          <Text style={styles.title} accessibilityRole="header" numberOfLines={1}>
            {title}
          </Text>
        )
      )}
      {rightElement ? <View style={styles.right}>{rightElement}</View> : null}
    </View>
  )
}
