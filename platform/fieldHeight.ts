import type {View} from 'react-native'

/** Makes the field of several lines in a frame as high as its text. Phones do so by themselves. */
export const fitToText = (_frame: View | null) => {}
