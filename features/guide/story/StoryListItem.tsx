import {LinearGradient} from 'expo-linear-gradient'
import {useState} from 'react'
import {ActivityIndicator, Pressable, StyleSheet, View} from 'react-native'
import {Gesture, GestureDetector} from 'react-native-gesture-handler'
import {scheduleOnRN} from 'react-native-worklets'

import type {StoryFile} from '@/api/records/guide'
import {useChanged} from '@/lib/useChanged'
import {IconButton} from '@/ui/forms/IconButton'
import {SafeAreaView} from '@/ui/frame/SafeAreaView'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {Image} from '@/ui/images/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {Video} from '@/ui/video/Video'
import {ProgressBars} from './ProgressBars'
import {entered, next, previous, select, type Steps} from './steps'
import {useStoryTimer} from './useStoryTimer'

type Props = {
  stories: readonly StoryFile[]
  /** How long a picture without a time of its own shows, in milliseconds. */
  duration?: number
  index: number
  currentPage: number
  onFinish: () => void
  onClosePress: () => void
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.black},
  content: {flex: 1, backgroundColor: 'transparent'},
  waiting: {...StyleSheet.absoluteFill, justifyContent: 'center'},
  // Bars and cross are white on light pictures, too.
  shade: {position: 'absolute', top: 0, left: 0, right: 0, height: 110},
  top: {height: 50, alignItems: 'flex-end', justifyContent: 'center', paddingRight: space.m},
  halves: {flex: 1, flexDirection: 'row'},
  half: {flex: 1},
  swipe: {minHeight: size.touch, alignItems: 'center', justifyContent: 'center', marginBottom: 20},
})

// Points a second, and how far a finger may drift to the side.
const slowestSwipe = 300
const widestSwipe = 80

/** Plays the stories of one record: a tap steps, a hold waits, a swipe up or down leaves. */
export function StoryListItem({stories, duration = 10_000, index, currentPage, ...calls}: Props) {
  const {onFinish, onClosePress} = calls
  const translate = useTranslate()
  const [steps, setSteps] = useState(() => entered(stories.length))
  const [loaded, setLoaded] = useState<string>()
  const [isHeld, setIsHeld] = useState(false)
  useChanged(currentPage, before => setSteps(entered(stories.length, before > currentPage)))

  const {url, video, duration: own, onPress, swipeText} = stories[steps.at]!
  const isShown = index === currentPage
  // A video has its own clock, and taps don't step out of it.
  const isLoading = !!video || loaded !== url
  const go = (to?: Steps) => (to ? setSteps(to) : onFinish())
  const isRunning = isShown && !isHeld && !isLoading
  const progress = useStoryTimer({story: steps, isRunning, own, usual: duration, onEnd: () => go(next(steps))})

  const follow = () => {
    onClosePress()
    onPress?.()
  }
  const swipe = Gesture.Pan()
    .activeOffsetY([-20, 20])
    .failOffsetX([-widestSwipe, widestSwipe])
    .onEnd(({velocityY}) => {
      if (Math.abs(velocityY) >= slowestSwipe) scheduleOnRN(velocityY < 0 ? follow : onClosePress)
    })
  const half = (label: string, step: () => void) => (
    <Pressable
      style={styles.half}
      role="button"
      aria-label={translate(label)}
      onPressIn={() => setIsHeld(true)}
      onPressOut={() => setIsHeld(false)}
      // A long press has held the picture; letting it go is no tap.
      onLongPress={() => {}}
      onPress={isLoading ? undefined : step}
    />
  )

  return (
    <GestureDetector gesture={swipe}>
      <View style={styles.screen}>
        {isLoading && <ActivityIndicator size="large" color={colors.white} style={styles.waiting} />}
        {video ? (
          isShown && (
            <Video uri={video} isPaused={isHeld} onProgress={share => progress.set(share)} onVideoEnd={onFinish} />
          )
        ) : (
          <Image
            source={url}
            style={StyleSheet.absoluteFill}
            contentFit="contain"
            alt=""
            // One that can't be loaded goes by like the others.
            onLoadEnd={() => setLoaded(url)}
          />
        )}
        <LinearGradient colors={['rgba(0,0,0,0.5)', 'transparent']} style={styles.shade} />
        <SafeAreaView style={styles.content}>
          <ProgressBars steps={steps} progress={progress} onSelect={story => setSteps(select(steps, story))} />
          <View style={styles.top}>
            <IconButton label="Close" onPress={onClosePress}>
              <CloseIcon color={colors.white} />
            </IconButton>
          </View>
          <View style={styles.halves}>
            {half('Previous', () => go(previous(steps)))}
            {half('Next', () => go(next(steps)))}
          </View>
          {onPress && (
            <Touchable style={styles.swipe} onPress={follow}>
              <Text type="name" tone="white">
                {translate(swipeText ?? 'Swipe Up')}
              </Text>
            </Touchable>
          )}
        </SafeAreaView>
      </View>
    </GestureDetector>
  )
}
