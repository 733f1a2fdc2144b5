import {useEffectEvent, useLayoutEffect, useRef, type RefObject} from 'react'
import {Pressable, ScrollView, type ColorValue, type StyleProp, type TextStyle} from 'react-native'
import Animated from 'react-native-reanimated'

import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {size, themed} from '@/ui/theme/themed'

type ProfileTab = {key: string; title: string}

type Props = {
  tabs: readonly ProfileTab[]
  index: number
  onPress: (index: number) => void
  tabWidth?: number
  color?: ColorValue
  labelStyle?: StyleProp<TextStyle>
  /** How far the bar is scrolled, for one that is drawn anew with each tab. */
  scrolledRef?: RefObject<number | undefined>
}

const useStyles = themed(theme => ({
  bar: {flexGrow: 0, flexShrink: 0},
  row: {minWidth: '100%', borderBottomWidth: 2, borderBottomColor: theme.borderBottomColor},
  tab: {minHeight: size.touch, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4},
  label: {fontSize: 13, lineHeight: 18, textTransform: 'capitalize', color: theme.themeGraySecondFontColor},
  active: {color: theme.themeMainFontColor},
  line: {
    position: 'absolute',
    bottom: -2,
    height: 3,
    borderRadius: 2,
    transitionProperty: 'left',
    transitionDuration: 200,
  },
}))

/** The tabs of the own profile, underlined. They scroll where they are wider than the window. */
export function ProfileTabBar({tabs, index, onPress, color = colors.accent, labelStyle, scrolledRef, ...given}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  const {width} = useAppSize()
  const tabWidth = given.tabWidth ?? width / tabs.length

  const scroll = useRef<ScrollView>(null)
  const showActive = useEffectEvent(() => {
    const middle = (index + 0.5) * tabWidth - width / 2
    const x = Math.max(0, Math.min(middle, tabs.length * tabWidth - width))
    const from = scrolledRef?.current
    if (from !== undefined) scroll.current?.scrollTo({x: from, animated: false})
    scroll.current?.scrollTo({x, animated: from !== undefined})
  })
  useLayoutEffect(() => showActive(), [index, tabWidth])

  return (
    <ScrollView
      ref={scroll}
      horizontal
      scrollEventThrottle={16}
      onScroll={({nativeEvent}) => {
        if (scrolledRef) scrolledRef.current = nativeEvent.contentOffset.x
      }}
      style={styles.bar}
      contentContainerStyle={styles.row}
      showsHorizontalScrollIndicator={false}
      role="tablist"
    >
      {tabs.map(({key, title}, at) => (
        <Pressable
          key={key}
          style={[styles.tab, {width: tabWidth}]}
          role="tab"
          aria-selected={at === index}
          onPress={() => onPress(at)}
        >
          <Text
            font="ClashDisplayVariableSemibold"
            style={[styles.label, at === index && styles.active, labelStyle]}
            numberOfLines={1}
          >
            {translate(title)}
          </Text>
        </Pressable>
      ))}
      <Animated.View style={[styles.line, {left: index * tabWidth, width: tabWidth, backgroundColor: color}]} />
    </ScrollView>
  )
}
