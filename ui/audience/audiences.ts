import type {Visibility} from '@/api/records/common'

/** Who each audience is, in the words under its name. */
export const audienceTexts: Record<Visibility, string> = {
  EVERYBODY: 'For Everyone',
  FRIENDS: 'For My Friends And Me',
  PRIVATE: 'Only For Me',
}
