import {BackHandler} from 'react-native'

/** Calls back when the device's back button is pressed; whoever asked last comes first. Returns how to stop. */
export const onDismissKey = (dismiss: () => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    dismiss()
    return true
  })
  return () => subscription.remove()
}
