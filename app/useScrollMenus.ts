import {Platform} from 'react-native'
import {
  Easing,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'

import {dragBegan, dragEnded, scrolled, showsMenus, untouched} from './scrollState'

// Browsers report no drags: there one begins wherever the list turns.
const reportsDrags = Platform.OS !== 'web'

/** The scroll state that all screens share, and the menus that it moves. */
export const useScrollMenus = () => {
  const scroll = useSharedValue(untouched)
  const direction = useSharedValue(0)
  const isShown = useDerivedValue(() => showsMenus(scroll.get()))

  const scrollHandler = useAnimatedScrollHandler({
    onBeginDrag: ({contentOffset: {y}}) => scroll.set(dragBegan(scroll.get(), y)),
    onScroll: ({contentOffset: {y}}) => {
      const state = scroll.get()
      const now = Math.sign(y - state.scrollFromTop) || direction.get()
      const begins = !reportsDrags && (now !== direction.get() || !state.isScrolling)
      direction.set(now)
      scroll.set(scrolled(begins ? dragBegan(dragEnded(state, state.scrollFromTop || -1), y) : state, y))
    },
    onEndDrag: ({contentOffset: {y}}) => scroll.set(dragEnded(scroll.get(), y)),
  })

  return {
    scrollHandler,
    resetScrollSettings: () => scroll.set(untouched),
    animatedStylesMenuTopOnBrowse: useMenuStyle(isShown, -290),
    animatedStylesMenuTopOnShare: useMenuStyle(isShown, -250),
    animatedStylesMenuBottom: useMenuStyle(isShown, 100),
  }
}

const timing = {duration: 300, easing: Easing.out(Easing.ease)}

const useMenuStyle = (isShown: SharedValue<boolean>, hidden: number) =>
  useAnimatedStyle(() => ({transform: [{translateY: withTiming(isShown.get() ? 0 : hidden, timing)}]}))
