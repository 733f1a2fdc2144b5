import type {ReactNode, Ref} from 'react'
import {FlatList, ScrollView, type FlatListProps} from 'react-native'
import Animated from 'react-native-reanimated'

import {innerScroll} from '@/platform/innerScroll'
import {ScrollParts} from './ScrollParts'

type Props = Omit<FlatListProps<null>, 'data' | 'renderItem' | 'children' | 'CellRendererComponent'> & {
  children: ReactNode
  ref?: Ref<FlatList<null>>
}

const onlyRow = [null]
const parts = {
  ScrollView,
  // A list inside another one has no content box, so the list itself takes the style meant for that.
  FlatList: <T,>({style, contentContainerStyle, ...list}: FlatListProps<T>) => (
    <FlatList {...list} renderScrollComponent={innerScroll} style={[style, contentContainerStyle]} />
  ),
}

/**
 * A page that scrolls and may hold long lists. In a plain scroll view a `FlatList` mounts all its rows;
 * here it measures itself against the page.
 */
export function ScrollPage({children, ...page}: Props) {
  return (
    <Animated.FlatList
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...page}
      data={onlyRow}
      renderItem={() => <ScrollParts value={parts}>{children}</ScrollParts>}
    />
  )
}
