import type {View} from 'react-native'

/** Gives the focus to what has just opened. On phones the readers of the screen go there by themselves. */
export const takeFocus = (_opened: View | null) => {}
