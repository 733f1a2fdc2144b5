import type {Comment} from '@/api/records/social'

/** Words and the blanks between them. */
const partsOf = (text: string) => text.split(/(\s+)/)

/** The parts of a comment in order, those that name a member with that member's user name. */
export const formatted = ({text, marks}: Pick<Comment, 'text' | 'marks'>) =>
  partsOf(text)
    .filter(Boolean)
    .map(part => ({part, username: marks?.find(({mark}) => mark === part)?.username}))

/** What somebody has typed of a member's name, if that is what they are at. */
export const mentionAt = (text: string) => {
  const last = partsOf(text).at(-1)
  return last?.startsWith('@') ? last.slice(1) : undefined
}

/** The text with the whole name in place of its beginning. */
export const withMention = (text: string, username: string) => [...partsOf(text).slice(0, -1), `@${username} `].join('')
