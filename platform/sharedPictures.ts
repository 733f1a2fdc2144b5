import {Platform} from 'react-native'

/** Pictures that another app has handed to this one. */
export type SharedRecord = {mimeType: string; data: string | string[]}

/** Gives what was shared, once. iPhones have an extension for that. */
export const takeSharedRecord = async (): Promise<SharedRecord | undefined> => {
  if (Platform.OS !== 'android') return undefined
  const {clearSharedPayloads, getSharedPayloads} = await import('expo-sharing')
  const pictures = getSharedPayloads().filter(({shareType}) => shareType === 'image')
  clearSharedPayloads()
  const [first] = pictures
  return first && {mimeType: first.mimeType ?? 'image/jpeg', data: pictures.map(({value}) => value)}
}
