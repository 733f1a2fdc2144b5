/** A photo or clip of the device's library. */
export type {LibraryAsset} from '@/platform/library'
/** An entry of its address book. */
export type {Contact} from '@/platform/contacts'
