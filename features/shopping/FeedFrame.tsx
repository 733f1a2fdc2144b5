import {useState, type ReactNode} from 'react'
import {View} from 'react-native'
import Animated from 'react-native-reanimated'

import type {ScrollMenus} from '@/ui/screen'
import {themed} from '@/ui/theme/themed'

export type FeedMenus = Pick<
  ScrollMenus,
  'scrollHandler' | 'animatedStylesMenuTopOnBrowse' | 'animatedStylesFloating'
> & {
  /** Stands above the search. */
  top: ReactNode
}

type Props = {
  menus: FeedMenus
  search: ReactNode
  /** Draws the list, which leaves that much room above its rows. */
  children: (roomAbove: number) => ReactNode
}

const useStyles = themed(theme => ({
  page: {flex: 1, overflow: 'hidden'},
  // Above the list, and before it for those who listen.
  menu: {zIndex: 1, position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: theme.themeMainBackgroundColor},
}))

/** A feed below its search, which makes room while one scrolls down. */
export function FeedFrame({menus, search, children}: Props) {
  const styles = useStyles()
  const [height, setHeight] = useState(150)
  const [isMeasured, setIsMeasured] = useState(false)
  return (
    <View style={styles.page}>
      <Animated.View
        style={[styles.menu, menus.animatedStylesMenuTopOnBrowse]}
        onLayout={({nativeEvent: {layout}}) => {
          // What the search suggests lies over the list and doesn't push it down.
          setHeight(isMeasured ? Math.min(height, layout.height) : layout.height)
          setIsMeasured(true)
        }}
      >
        {menus.top}
        {search}
      </Animated.View>
      {children(height)}
    </View>
  )
}
