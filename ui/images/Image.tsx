import {Image as ExpoImage, type ImageProps} from 'expo-image'

/** A picture. In browsers the library tells a screen reader its text only when it comes under another name. */
export function Image({alt, ...picture}: ImageProps) {
  return <ExpoImage {...picture} accessibilityLabel={alt} />
}

/** Fetches a picture before it is drawn. Never fails: what doesn't come is asked for again then. */
export const prefetch = (url: string) => ExpoImage.prefetch(url).catch(() => false)
