import {Appearance} from 'react-native'

export type Scheme = 'light' | 'dark'

/** What the device wears. It may have no opinion. */
export const getColorScheme = (): Scheme => (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light')

/** Calls `turned` when the device turns light or dark, until the result is called. */
export const onColorScheme = (turned: () => void) => {
  const listener = Appearance.addChangeListener(turned)
  return () => listener.remove()
}

/** Phones colour what is their own by the device's scheme. */
export const setColorScheme = (_scheme: Scheme) => {}
