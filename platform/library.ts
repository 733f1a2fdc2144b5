/** A photo or clip of the device's library. */
export type LibraryAsset = {
  node: {
    id: string
    /** A MIME type. */
    type: string
    image: {
      uri: string
      filename?: string
      extension?: string
      width?: number
      /** In seconds; clips alone have one. */
      playableDuration?: number
    }
  }
}

const pageSize = 20

export type LibraryPage = {
  assets: LibraryAsset[]
  hasNext: boolean
  /** Leads to the page that follows. */
  cursor: number
}

/** A page of the device's photos and clips, the newest first. Asks for the permission to read them. */
export const newestAssets = async (from = 0): Promise<LibraryPage> => {
  const {AssetField, MediaType, Query, requestPermissionsAsync} = await import('expo-media-library')
  await requestPermissionsAsync(false, ['photo', 'video'])
  const found = await new Query()
    .within(AssetField.MEDIA_TYPE, [MediaType.IMAGE, MediaType.VIDEO])
    .orderBy({key: AssetField.CREATION_TIME, ascending: false})
    .limit(pageSize)
    .offset(from)
    .exeForMetadata()
  const assets = found.map(({id, filename, mediaType, width, duration}): LibraryAsset => {
    const extension = filename?.split('.').pop()?.toLowerCase()
    const isClip = mediaType === MediaType.VIDEO
    const image = {uri: id, filename: filename ?? undefined, extension, width: width ?? undefined}
    return {
      node: {
        id,
        type: `${mediaType}/${extension}`,
        image: isClip ? {...image, playableDuration: (duration ?? 0) / 1000} : image,
      },
    }
  })
  return {assets, hasNext: found.length === pageSize, cursor: from + found.length}
}

/** The file behind an address of the library. */
export const assetPath = async (uri: string) => {
  const {Asset} = await import('expo-media-library')
  return new Asset(uri).getUri()
}

/** Takes a photo or clip off the device. */
export const deleteAsset = async (uri: string) => {
  const {Asset} = await import('expo-media-library')
  await new Asset(uri).delete()
}
