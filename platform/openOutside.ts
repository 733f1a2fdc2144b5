import {Linking} from 'react-native'

import {isHarmless} from './address'

/** Hands an address to the system. False when nothing opened. */
export const openOutside = async (url: string) => {
  if (!isHarmless(url)) return false
  try {
    await Linking.openURL(url)
    return true
  } catch (error) {
    console.log(error)
    return false
  }
}

/** Opens every shipping label, in the order given. */
export const openLabels = (labels: {link: string}[]) => {
  for (const {link} of labels) void openOutside(link)
}
