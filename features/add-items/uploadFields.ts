import type {SentFile} from '@/api/records/files'
import type {LocalFile} from '@/platform/files'

/** A photo, or the cover of a clip, as a part of a form. */
export const jpegPart = (uri: string): LocalFile => ({
  uri,
  type: 'image/jpeg',
  name: `${Math.round(Date.now() / 1000)}.jpg`,
})

/** The fields with which a picture or clip of an item is uploaded; a clip has a cover. */
export const uploadFields = (file: LocalFile, wantsTags: boolean, cover?: string): SentFile => ({
  file,
  name: `${new Date().toString()}-vesk-product-photo`,
  tags: wantsTags ? '1' : '0',
  thumbnail: cover ? jpegPart(cover) : undefined,
})
