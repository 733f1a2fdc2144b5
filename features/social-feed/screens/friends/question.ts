import type {SocialBlocksPage} from '@/api/records/social-feed'
import type {Params} from '@/ui/screen'
import {memberNow} from '../../wardrobes/asked'

/** What the feed shows. Friends alone go on, into the first page of what is trending. */
export type Question =
  | {kind: 'friends' | 'trending' | 'likes'}
  | {kind: 'events'; ids: string}
  /** `at` is when the member was chosen, or the list pulled. */
  | {kind: 'member'; username: string; at: number}

export const perPage = 10

export const ofMember = (username: string): Question => ({kind: 'member', ...memberNow(username)})

export const firstQuestion = ({
  eventsIds,
  redirectUsername,
  isFriendsTab,
}: NonNullable<Params<'FriendsScreen'>> = {}): Question => {
  if (eventsIds) return {kind: 'events', ids: eventsIds.join(',')}
  if (redirectUsername) return ofMember(redirectUsername)
  return {kind: isFriendsTab ? 'friends' : 'trending'}
}

/** What is asked for a page, in the order of the endpoint's arguments. */
export const argumentsFor = (question: Question, page: number) => {
  const {kind} = question
  const isOfFriends = kind === 'friends' && page === 1
  return [
    kind === 'likes' ? page : 1,
    perPage,
    Number(kind === 'likes'),
    '',
    kind === 'member' ? question.username : '',
    Number(isOfFriends),
    kind === 'events' ? question.ids : '',
    kind === 'member' ? question.at : '',
  ] as const
}

export const rowsOf = ({kind}: Question, {blocks, debug}: SocialBlocksPage) => {
  const total = kind === 'likes' ? debug?.pagination?.total_pages || 1 : 1
  const goesOn = kind === 'friends' && blocks.length >= perPage
  return {items: blocks, info: {total_pages: goesOn ? 2 : total}}
}
