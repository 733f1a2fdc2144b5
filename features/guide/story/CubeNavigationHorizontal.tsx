import {Children, type ReactNode, useRef} from 'react'
import {StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent} from 'react-native'
import Animated, {useAnimatedRef, useAnimatedStyle, useScrollOffset, type SharedValue} from 'react-native-reanimated'

import {pageStop} from '@/platform/scrollStyles'
import {useAppSize} from '@/ui/frame/useAppSize'

type Props = {
  children: ReactNode
  /** After each swipe, with the number of the page that it led to. */
  callBackAfterSwipe: (index: number) => void
}

const styles = StyleSheet.create({page: {flex: 1, overflow: 'hidden'}})

/** Pages on the sides of a cube, one at a time; a swipe turns it. */
export function CubeNavigationHorizontal({children, callBackAfterSwipe}: Props) {
  const {width, height} = useAppSize()
  const list = useAnimatedRef<Animated.ScrollView>()
  const offset = useScrollOffset(list)
  const told = useRef(0)
  // The end of a fling is never reported in browsers, so the place itself tells the page.
  const follow = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = nativeEvent.contentOffset.x / width
    const page = Math.round(place)
    if (Math.abs(place - page) > 0.02 || page === told.current) return
    told.current = page
    callBackAfterSwipe(page)
  }
  return (
    <Animated.ScrollView
      ref={list}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={follow}
    >
      {Children.map(children, (page, at) => (
        <View style={[{width, height}, pageStop]}>
          <Side at={at} width={width} offset={offset}>
            {page}
          </Side>
        </View>
      ))}
    </Animated.ScrollView>
  )
}

type SideProps = {at: number; width: number; offset: SharedValue<number>; children: ReactNode}

function Side({at, width, offset, children}: SideProps) {
  const turned = useAnimatedStyle(() => {
    // -1 is a page to the right, 1 one to the left.
    const away = Math.max(-1, Math.min(1, offset.get() / width - at))
    return {
      transformOrigin: away > 0 ? 'right' : 'left',
      transform: [{perspective: width * 2}, {rotateY: `${away * -60}deg`}],
    }
  })
  return <Animated.View style={[styles.page, turned]}>{children}</Animated.View>
}
