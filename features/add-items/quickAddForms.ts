import type {Fields} from '@/api/postForm'
import type {LocalFile} from '@/platform/files'
import {jpegPart} from './uploadFields'

/** How a photo becomes an item at once. */
export const photoOrder = (file: LocalFile): Fields => ({
  'order[products][][type]': 'SIMPLE',
  'order[products][][images][]': file,
})

/** The same for a clip; a cover that couldn't be made is left out. */
export const clipOrder = ({uri}: Pick<LocalFile, 'uri'>, cover?: string): Fields => ({
  'order[products][0][type]': 'SIMPLE',
  'order[products][0][videos][0][content]': {uri, type: 'video/quicktime', name: 'video.mov'},
  'order[products][0][videos][0][cover_image_url]': cover ? jpegPart(cover) : undefined,
  'order[products][0][videos][0][type]': 'user',
})

/** Several photos and clips as one item. A clip without a cover goes as photos do. */
export const libraryOrder = (files: readonly (LocalFile & {thumbnail?: string})[]): Fields => {
  const fields: Fields = {'order[products][0][type]': 'SIMPLE'}
  for (const [at, {thumbnail, ...file}] of files.entries()) {
    const name = `order[products][0][files][${at}]`
    if (!thumbnail) fields[name] = file
    else
      Object.assign(fields, {
        [`${name}[content]`]: file,
        [`${name}[type]`]: 'user',
        [`${name}[cover_image_url]`]: jpegPart(thumbnail),
      })
  }
  return fields
}
