import {Pressable, StyleSheet, View} from 'react-native'
import Animated, {useAnimatedStyle, type SharedValue} from 'react-native-reanimated'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'
import type {Steps} from './steps'

type Props = {steps: Steps; progress: SharedValue<number>; onSelect: (story: number) => void}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: space.s, paddingHorizontal: space.m},
  strip: {flex: 1, paddingVertical: 10},
  track: {height: 2, backgroundColor: 'rgba(117, 117, 117, 0.5)'},
  full: {height: 2, backgroundColor: colors.white},
})

/** One bar for each story; a tap on it goes there. */
export function ProgressBars({steps: {at, isDone}, progress, onSelect}: Props) {
  const translate = useTranslate()
  const filled = useAnimatedStyle(() => ({width: `${progress.get() * 100}%`}))
  return (
    <View style={styles.row}>
      {isDone.map((done, story) => (
        <Pressable
          key={story}
          style={styles.strip}
          role="button"
          aria-label={`${translate('Story')} ${story + 1}`}
          aria-current={story === at}
          onPress={() => onSelect(story)}
        >
          <View style={styles.track}>
            {story === at ? <Animated.View style={[styles.full, filled]} /> : done && <View style={styles.full} />}
          </View>
        </Pressable>
      ))}
    </View>
  )
}
