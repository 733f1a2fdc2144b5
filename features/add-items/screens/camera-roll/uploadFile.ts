import type {LibraryAsset} from '@/platform/library'
import {appPlatform} from '@/platform/device'
import type {LocalFile} from '@/platform/files'
import {assetPath} from '@/platform/library'

/** A photo or clip that is ready to be sent; a clip with the address of its cover. */
export type MediaUploadFile = LocalFile & {thumbnail?: string}

const media = () => import('@/platform/media')
const isClip = ({node}: LibraryAsset) => node.type.includes('video')
const nameOf = ({filename}: LibraryAsset['node']['image'], extension: string) =>
  filename || `${Math.round(Date.now() / 1000)}.${extension}`

const getIOSImageFile = async ({node: {image}}: LibraryAsset): Promise<MediaUploadFile> => {
  const {smallerPicture} = await media()
  const uri = await smallerPicture(await assetPath(image.uri))
  return {uri: uri.replace('file://', ''), type: 'image/jpeg', name: nameOf(image, 'jpg')}
}

const getAndroidImageFile = async ({node: {image}}: LibraryAsset): Promise<MediaUploadFile> => ({
  uri: image.uri,
  type: `image/${image.extension || 'jpeg'}`,
  name: nameOf(image, image.extension || 'jpg'),
})

const getIOSVideoFile = async ({node: {image}}: LibraryAsset): Promise<MediaUploadFile> => {
  const {coverOf, smallerVideo} = await media()
  const path = await assetPath(image.uri)
  const thumbnail = await coverOf(path)
  const uri = await smallerVideo(path.replace('file://', ''))
  return {
    uri: uri.split('#')[0]!,
    type: `video/${image.extension || 'mp4'}`,
    name: nameOf(image, image.extension || 'mp4'),
    thumbnail,
  }
}

const getAndroidVideoFile = async ({node: {image}}: LibraryAsset): Promise<MediaUploadFile> => {
  const {coverOf} = await media()
  return {
    uri: image.uri,
    type: `video/${image.extension || 'mp4'}`,
    name: nameOf(image, image.extension || 'mp4'),
    thumbnail: await coverOf(image.uri),
  }
}

/** Makes a photo or clip of the library ready to be sent. Only iPhones shrink it first. */
export const prepareFile = (asset: LibraryAsset) => {
  if (appPlatform === 'ios') return isClip(asset) ? getIOSVideoFile(asset) : getIOSImageFile(asset)
  return isClip(asset) ? getAndroidVideoFile(asset) : getAndroidImageFile(asset)
}
