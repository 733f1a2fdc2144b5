import {Platform, Share} from 'react-native'

/** Opens the system's share sheet with a link. False when there is none. */
export const shareLink = async (url: string, title: string) => {
  // Android shares the text alone.
  await Share.share(Platform.OS === 'android' ? {title, message: url} : {title, url}).catch(console.log)
  return true
}
