import type {RefObject} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {Gesture, GestureDetector} from 'react-native-gesture-handler'
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  type SharedValue,
} from 'react-native-reanimated'

import type {CameraHandle, Flash} from '@/platform/cameraTypes'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {colors} from '@/ui/theme/colors'
import {CAPTURE_BUTTON_SIZE} from './cameraKit'
import {useCapture, type MediaKind} from './useCapture'

type Props = {
  camera: RefObject<CameraHandle | null>
  onMediaCaptured: (path: string, kind: MediaKind) => void
  cameraZoom: SharedValue<number>
  minZoom: number
  maxZoom: number
  flash: Flash
  enabled: boolean
  setRecordTime: (seconds: number) => void
  /** What the camera takes now; without it, both. */
  type?: MediaKind
  style?: StyleProp<ViewStyle>
}

const inner = CAPTURE_BUTTON_SIZE - 13
const round = (side: number) => ({width: side, height: side, borderRadius: side / 2})
const styles = StyleSheet.create({
  outer: {
    ...round(CAPTURE_BUTTON_SIZE),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  dot: {...round(30), backgroundColor: '#F00'},
  disc: {...round(inner), borderWidth: 3, borderColor: colors.black, backgroundColor: colors.white},
})

const endless = 99_999_999
const spring = {mass: 1, damping: 35, stiffness: 300}
const isShutter = ({key}: KeyboardEvent) => key === ' ' || key === 'Enter'
const labels = {photo: 'Take Photo', video: 'Record Clip'}

/** The shutter. While it is held, the finger zooms by moving up and down. */
export function CaptureButton({camera, cameraZoom, minZoom, maxZoom, enabled, type, style, ...capture}: Props) {
  const translate = useTranslate()
  const {width, height} = useAppSize()
  const isPressed = useSharedValue(false)
  const startY = useSharedValue(height)
  const offset = useSharedValue(0)
  const {press, release, isHeld} = useCapture({...capture, camera: () => camera.current, enabled})

  const begin = () => {
    if (type === 'video') isPressed.set(true)
    press()
  }
  const end = () => {
    release()
    setTimeout(() => isPressed.set(false), 500)
  }
  /** Screen readers can't hold: they start a clip, then end it. */
  const activate = () => {
    if (!enabled) return
    if (isHeld()) return end()
    begin()
    if (type === 'photo') end()
  }
  /** In browsers a key is held as a finger is. */
  const keys = {
    tabIndex: 0 as const,
    onKeyDown: (event: KeyboardEvent) => {
      if (!isShutter(event)) return
      event.preventDefault()
      if (enabled && !isHeld()) begin()
    },
    onKeyUp: (event: KeyboardEvent) => {
      if (isShutter(event)) end()
    },
  }

  const hold = Gesture.Tap()
    .runOnJS(true)
    .enabled(enabled)
    .maxDuration(endless)
    .shouldCancelWhenOutside(false)
    .onBegin(begin)
    .onFinalize(end)
  const drag = Gesture.Pan()
    .enabled(enabled && maxZoom > minZoom)
    .activeOffsetY([-2, 2])
    .failOffsetX([-width, width])
    .onStart(({absoluteY}) => {
      startY.set(absoluteY)
      const range = [minZoom, maxZoom]
      offset.set(interpolate(cameraZoom.get(), range, [0, absoluteY * 0.3], Extrapolation.CLAMP))
    })
    .onUpdate(({absoluteY}) => {
      const from = startY.get()
      const place = absoluteY - offset.get()
      cameraZoom.set(interpolate(place, [from * 0.7, from], [maxZoom, minZoom], Extrapolation.CLAMP))
    })

  const outer = useAnimatedStyle(() => ({transform: [{scale: withSpring(isPressed.get() ? 1.2 : 1, spring)}]}))
  const dot = useAnimatedStyle(() => ({transform: [{scale: withSpring(isPressed.get() ? 1.6 : 1, spring)}]}))
  return (
    <GestureDetector gesture={Gesture.Simultaneous(hold, drag)}>
      <Animated.View
        style={[styles.outer, outer, style]}
        role="button"
        accessible
        aria-label={translate(type ? labels[type] : labels.video)}
        aria-disabled={!enabled}
        accessibilityActions={[{name: 'activate'}]}
        onAccessibilityAction={activate}
        {...keys}
      >
        {type === 'video' && <Animated.View style={[styles.dot, dot]} />}
        {type === 'photo' && <View style={styles.disc} />}
      </Animated.View>
    </GestureDetector>
  )
}
