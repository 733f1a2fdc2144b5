import {useContext} from 'react'
import {FlatList, ScrollView, type FlatListProps, type ScrollViewProps} from 'react-native'

import {ScrollParts} from '../lists/ScrollParts'

/** Scrolls inside a `BottomSheet`: at its top a pull down moves the sheet instead. */
export function SheetScrollView({children, ...props}: ScrollViewProps) {
  const Scroll = useContext(ScrollParts)?.ScrollView ?? ScrollView
  return <Scroll {...props}>{children}</Scroll>
}

/** A long list of what the app knows already, inside a `BottomSheet`. */
export function SheetFlatList<T>(props: FlatListProps<T>) {
  const List = useContext(ScrollParts)?.FlatList ?? FlatList
  return <List {...props} />
}
