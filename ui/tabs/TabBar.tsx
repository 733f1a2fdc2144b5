import {useState, type ReactNode} from 'react'
import {Pressable, StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle} from 'react-native'
import Animated from 'react-native-reanimated'

import {space} from '../theme/themed'

export type TabRoute = {key: string; title: string; unread?: number}

type Props = {
  routes: readonly TabRoute[]
  index: number
  onPress: (index: number) => void
  renderLabel: (route: TabRoute, isActive: boolean) => ReactNode
  height: number
  pillColor: ColorValue
  pillStyle?: StyleProp<ViewStyle>
  /** Each tab is as wide as its label, not an equal share. */
  autoWidth?: boolean
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', borderRadius: 20},
  pill: {
    position: 'absolute',
    top: 0,
    borderRadius: 20,
    transitionProperty: ['left', 'width'],
    transitionDuration: 200,
  },
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.s,
    borderRadius: 20,
  },
  natural: {flexShrink: 0, flexBasis: 'auto', paddingHorizontal: 14},
})

type Place = {left: number; width: number}

/** A rounded row of tabs, with a pill that slides behind the active one. */
export function TabBar({routes, index, onPress, renderLabel, height, pillColor, pillStyle, autoWidth, style}: Props) {
  const [places, setPlaces] = useState<Record<number, Place>>({})
  const pill = places[index]
  return (
    <View style={[styles.bar, {height}, style]} role="tablist">
      {pill && <Animated.View style={[styles.pill, {height, backgroundColor: pillColor}, pill, pillStyle]} />}
      {routes.map((route, at) => (
        <Pressable
          key={route.key}
          style={[styles.tab, autoWidth && styles.natural]}
          role="tab"
          aria-selected={at === index}
          hitSlop={{top: (44 - height) / 2, bottom: (44 - height) / 2}}
          onLayout={({nativeEvent: {layout}}) =>
            setPlaces(all => ({...all, [at]: {left: layout.x, width: layout.width}}))
          }
          onPress={() => onPress(at)}
        >
          {renderLabel(route, at === index)}
        </Pressable>
      ))}
    </View>
  )
}
