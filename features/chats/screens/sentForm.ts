import type {SentMessage} from '@/api/records/chats'

/** A message as the server takes it: photos travel as texts. */
export const sentForm = (message: string, photos: readonly string[]): SentMessage => ({
  message,
  ...Object.fromEntries(photos.map((photo, at) => [`files[${at}]`, photo])),
})
