import {chosen, prepare, type Picture, type PictureOptions} from './pictureFile'

export type {Picture, PictureOptions}

/** A browser asks by itself. */
export const requestPicturePermission = async (_source: 'library' | 'camera') => true

/** Lets the user choose photos, at most `limit` in one go. Nothing when they choose none. */
export const choosePictures = async (limit = 1, options: PictureOptions = {}): Promise<Picture[]> => {
  const picker = await import('expo-image-picker')
  const assets = await chosen(
    picker.launchImageLibraryAsync({mediaTypes: ['images'], allowsMultipleSelection: limit > 1}),
  )
  return prepare(assets.slice(0, Math.min(limit, 6)), options)
}

/** Opens the device's camera. Nothing when no photo was taken. */
export const takePicture = async (options: PictureOptions = {}): Promise<Picture | undefined> => {
  const picker = await import('expo-image-picker')
  const assets = await chosen(picker.launchCameraAsync({mediaTypes: ['images']}))
  const [picture] = await prepare(assets, options)
  return picture
}
