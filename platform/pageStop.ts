import type {ViewStyle} from 'react-native'

/** For each page of a paging list: one swipe turns one page. Phones do so by themselves. */
export const pageStop: ViewStyle = {}
