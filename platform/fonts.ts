import {loadAsync} from 'expo-font'
import {Platform} from 'react-native'

/** Makes the typefaces known before the first text is drawn. Android has them in its resources: see `app.config.ts`. */
export const loadFonts = async () => {
  if (Platform.OS !== 'ios') return
  const {typefaces} = await import('./typefaces')
  // Without them the app is still readable in the system's own.
  await loadAsync(typefaces).catch(console.warn)
}
