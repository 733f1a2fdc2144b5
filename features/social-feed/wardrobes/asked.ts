import type {SocialBlocksPage} from '@/api/records/social-feed'
import type {Id} from '@/api/route'

/** What a feed of the Share tab shows, unless it is all. */
export type Filter = {
  username?: string
  /** When that member was chosen, or the list pulled. */
  at?: number
  eventsIds?: readonly Id[]
  /** A shared post, which stands first. */
  postId?: Id
}

/** One member, chosen now. */
export const memberNow = (username: string) => ({username, at: Date.now()})

/** What is asked for a page, in the order of the endpoint's arguments. */
export const argumentsFor = (following: boolean, {username, at, eventsIds, postId}: Filter, page: number) =>
  [
    page,
    10,
    0,
    '',
    username ?? '',
    Number(following),
    eventsIds?.join(',') ?? '',
    page === 1 && username ? (at ?? '') : '',
    postId ?? '',
  ] as const

/** The feed of friends goes on until a page is empty, the other one as long as its total says, or without one. */
export const rowsOf = (following: boolean, {blocks, debug}: SocialBlocksPage) => {
  const total = debug?.pagination?.total_pages
  const goesOn = !!blocks?.length && (following || total === undefined)
  return {items: blocks, info: {total_pages: goesOn ? Infinity : following ? 0 : (total ?? 0)}}
}
