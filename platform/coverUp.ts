import {Keyboard, type View} from 'react-native'

/**
 * Takes the keyboard from what a dialog covers: an iPhone's would lie over the dialog, which makes room only for one that
 * opens later.
 */
export const coverUp = (_screens: View | null) => {
  Keyboard.dismiss()
  return () => {}
}
