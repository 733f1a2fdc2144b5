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

/** An entry of the device's address book. */
export type Contact = {
  recordID: string
  givenName?: string
  familyName?: string
  phoneNumbers?: {label?: string; number: string}[]
  thumbnailPath?: string
}
