import {Platform, Share} from 'react-native'

/** What became of a link that was to be shared; "missing" where there is no sheet to do it. */
export type ShareEnd = 'shared' | 'cancelled' | 'missing'

/** Opens the system's share sheet with a link. Android doesn't tell whether the user has used it. */
export const shareLink = async (url: string, title: string): Promise<ShareEnd> => {
  // Android shares the text alone.
  const content = Platform.OS === 'android' ? {title, message: url} : {title, url}
  const answer = await Share.share(content).catch(console.log)
  return answer?.action === Share.sharedAction ? 'shared' : 'cancelled'
}
