import type {ViewStyle} from 'react-native'

/** For each page of a paging list: one swipe turns one page. Phones do so by themselves. */
export const pageStop: ViewStyle = {}

/** Cuts off what stands out, for good: a hidden overflow can be scrolled by whatever gets the focus in there. */
export const clipped: ViewStyle = {overflow: 'hidden'}
