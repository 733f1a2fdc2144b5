import {createContext, type ComponentType, type ReactNode} from 'react'
import type {FlatListProps, ScrollView, ScrollViewProps} from 'react-native'

type Parts = {
  ScrollView: ComponentType<ScrollViewProps & {children: ReactNode}> | typeof ScrollView
  FlatList: <T>(props: FlatListProps<T>) => ReactNode
}

/**
 * The list components that scroll with the page or sheet around them. Where there is none, a list scrolls by itself.
 */
export const ScrollParts = createContext<Parts | undefined>(undefined)
