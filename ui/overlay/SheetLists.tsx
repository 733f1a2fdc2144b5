import {createContext, useContext, type ComponentType, type ReactNode} from 'react'
import {FlatList, ScrollView, type FlatListProps, type ScrollViewProps} from 'react-native'

type Parts = {
  ScrollView: ComponentType<ScrollViewProps & {children: ReactNode}>
  FlatList: <T>(props: FlatListProps<T>) => ReactNode
}

/** A sheet gives the lists that know of its dragging; elsewhere the ordinary ones serve. */
export const SheetParts = createContext<Parts>({
  ScrollView: props => <ScrollView {...props} />,
  FlatList: props => <FlatList {...props} />,
})

/** Scrolls inside a `BottomSheet`: at its top a pull down moves the sheet instead. */
export function SheetScrollView({children, ...props}: ScrollViewProps) {
  const {ScrollView: Scroll} = useContext(SheetParts)
  return <Scroll {...props}>{children}</Scroll>
}

/** A long list inside a `BottomSheet`. */
export function SheetFlatList<T>(props: FlatListProps<T>) {
  const {FlatList: List} = useContext(SheetParts)
  return <List {...props} />
}
