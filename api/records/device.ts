/** A photo or clip of the device's library. */
export type {LibraryAsset} from '@/platform/library'

/** An entry of the device's address book. */
export type Contact = {
  recordID: string
  givenName?: string
  familyName?: string
  phoneNumbers?: {label?: string; number: string}[]
  thumbnailPath?: string
}
