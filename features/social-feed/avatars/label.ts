import type {BlockLink} from '@/api/records/blocks'
import type {Id} from '@/api/route'

/** Somebody, or something, as a round picture. */
export type AvatarEntry = BlockLink & {
  id?: Id
  /** Says whether it makes something new: "CREATE_…", "SOCIAL_…". */
  key?: string
  name?: string
  username?: string
  title?: string
  short_title?: string
  avatar?: string | null
  logo?: string | null
  shopping?: unknown
}

const short = (text = '', longest = 7) => (text.length > longest ? `${text.slice(0, 7)}...` : text)

/** What stands below the picture, in the room of a few letters. */
export const labelOf = ({name, username, title, short_title}: AvatarEntry, screen?: string) => {
  if (name || username) return (username ? `@${short(username)}` : '') + short(name)
  return short(screen === 'second life' ? short_title : title, 10)
}
