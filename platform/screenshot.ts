import {addScreenshotListener as add} from 'expo-screen-capture'

/** Calls back after each screenshot, until the returned function ends it. */
export const addScreenshotListener = (taken: () => void) => {
  const subscription = add(taken)
  return () => subscription.remove()
}
