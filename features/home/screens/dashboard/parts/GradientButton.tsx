import {LinearGradient} from 'expo-linear-gradient'
import {StyleSheet} from 'react-native'

import {Text} from '@/ui/Text'
import {radius, size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {title: string; colors: readonly [string, string]; onPress: () => void}

const styles = StyleSheet.create({
  // Lower than a finger, it takes presses above and below, too.
  touch: {alignSelf: 'center', minHeight: size.touch, justifyContent: 'center'},
  button: {
    minWidth: 200,
    minHeight: 35,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.l,
    borderRadius: radius.pill,
  },
})

export function GradientButton({title, colors, onPress}: Props) {
  return (
    <Touchable style={styles.touch} onPress={onPress}>
      <LinearGradient colors={colors} start={{x: 0, y: 0}} end={{x: 1, y: 1}} style={styles.button}>
        <Text type="name" tone="ink">
          {title}
        </Text>
      </LinearGradient>
    </Touchable>
  )
}
