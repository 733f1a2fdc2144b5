import type {ReactNode} from 'react'
import {View} from 'react-native'
import Animated from 'react-native-reanimated'

import {useHeight} from '@/lib/useHeight'
import type {ScrollMenus} from '@/ui/screen'
import {themed} from '@/ui/theme/themed'

export type FeedMenus = Pick<ScrollMenus, 'scrollHandler' | 'animatedStylesMenuTopOnBrowse'> & {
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
  const {view, height, setHeight} = useHeight()
  return (
    <View style={styles.page}>
      <Animated.View
        ref={view}
        style={[styles.menu, menus.animatedStylesMenuTopOnBrowse]}
        // What the search suggests lies over the list and doesn't push it down.
        onLayout={({nativeEvent: {layout}}) => setHeight(Math.min(height, layout.height))}
      >
        {menus.top}
        {search}
      </Animated.View>
      {children(height)}
    </View>
  )
}
