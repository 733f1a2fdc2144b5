import {createContext, type ComponentType, type ReactNode} from 'react'
import type {FlatListProps, ScrollView, ScrollViewProps} from 'react-native'

type Parts = {
  ScrollView: ComponentType<ScrollViewProps & {children: ReactNode}> | typeof ScrollView
  FlatList: <T>(props: FlatListProps<T>) => ReactNode
}

/** A page or a sheet gives what scrolls along with it. Elsewhere a list scrolls by itself. */
export const ScrollParts = createContext<Parts | undefined>(undefined)
