import {StyleSheet, View, type StyleProp, type TextStyle} from 'react-native'

import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({text: {color: colors.error, fontSize: 10, marginTop: space.s, marginHorizontal: 2}})

/** What the server says about the field above. Screen readers say it as soon as it appears. */
export const FieldError = ({text, style}: {text?: string; style?: StyleProp<TextStyle>}) =>
  text ? (
    <View role="alert" accessibilityLiveRegion="polite">
      <Text style={[styles.text, style]}>{text}</Text>
    </View>
  ) : null
