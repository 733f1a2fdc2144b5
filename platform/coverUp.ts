import type {View} from 'react-native'

/** Takes the keyboard's focus from what a dialog covers, until the function returned is called. Phones have none. */
export const coverUp = (_screens: View | null) => () => {}
