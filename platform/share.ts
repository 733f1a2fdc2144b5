import {Platform, Share} from 'react-native'

/** A link for other apps, with some words before it if there are any. */
export type SharedLink = {url: string; title: string; text?: string}
/** What became of it; "missing" where there is no sheet to share it. */
export type ShareEnd = 'shared' | 'cancelled' | 'missing'

/** Opens the system's share sheet with a link. Android doesn't tell whether the user has used it. */
export const shareLink = async ({url, title, text}: SharedLink): Promise<ShareEnd> => {
  // Android shares the text alone.
  const content =
    Platform.OS === 'android' ? {title, message: text ? `${text} ${url}` : url} : {title, url, message: text}
  const answer = await Share.share(content).catch(console.log)
  return answer?.action === Share.sharedAction ? 'shared' : 'cancelled'
}
