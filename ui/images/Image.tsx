import {Image as ExpoImage, type ImageProps} from 'expo-image'

/** A picture. In browsers the library tells a screen reader its text only when it comes under another name. */
export function Image({alt, ...picture}: ImageProps) {
  return <ExpoImage {...picture} accessibilityLabel={alt} />
}
