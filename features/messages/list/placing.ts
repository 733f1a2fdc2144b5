import {format} from 'date-fns/format'
import {isSameDay} from 'date-fns/isSameDay'
import {isToday} from 'date-fns/isToday'

import type {ChatMessage, DiscussionMessage} from '@/api/records/chats'
import {dateOf} from '@/lib/dates'

/** A message of any conversation. */
export type AnyMessage = ChatMessage | DiscussionMessage
/** Two members in a chat, a member and the support team in a discussion, the members of a wishlist. */
export type ChatKind = 'chat' | 'discussion' | 'wishlist'

export const authorOf = (message: AnyMessage) =>
  'sender' in message ? message.sender : {username: message.username, avatar: message.avatar, role: undefined}

const hasWords = ({message}: AnyMessage) => !!message
const hasWordsOrPhotos = ({message, files}: AnyMessage) => !!message || !!files?.length

type Rules = {
  /** Only such a message belongs to a run. */
  counts: (message: AnyMessage) => boolean
  /** What a message is that stands alone between those of others. */
  alone: 'FIRST' | undefined
  /** Which messages of today tell their time. */
  showsTime: (run?: Run) => boolean
}
const rules: Record<ChatKind, Rules> = {
  chat: {counts: hasWords, alone: 'FIRST', showsTime: () => true},
  discussion: {counts: hasWordsOrPhotos, alone: undefined, showsTime: run => run === 'LAST' || !run},
  wishlist: {counts: hasWords, alone: 'FIRST', showsTime: () => false},
}

/** Where a message stands among those that its author wrote in a row. */
export type Run = 'FIRST' | 'MIDDLE' | 'LAST'
export type Place = {
  run?: Run
  /** The next message is by somebody else, or there is none. */
  isLast: boolean
  /** The day, above its first message. */
  day?: string
  showsTime: boolean
}

/** How a message stands between its neighbours, in a list that begins with the newest. */
export const placeOf = (messages: readonly AnyMessage[], at: number, kind: ChatKind): Place => {
  const {counts, alone, showsTime} = rules[kind]
  const message = messages[at]!
  const {username} = authorOf(message)
  const sent = dateOf(message.created_at)
  const onSameDay = (one?: AnyMessage) => !!one && isSameDay(dateOf(one.created_at), sent)
  const before = messages[at + 1]
  const after = messages[at - 1]
  const [previous, next] = [before, after].map(one =>
    one && onSameDay(one) && counts(one) ? authorOf(one).username : undefined,
  )

  const isFirst = previous !== username
  const isLast = next !== username
  const isAlone = previous === undefined && next === undefined
  const runOfFirst = isLast ? (isAlone ? undefined : alone) : 'FIRST'
  const run = isFirst ? runOfFirst : isLast ? 'LAST' : 'MIDDLE'
  const isOfToday = isToday(sent)
  return {
    run,
    isLast,
    day: onSameDay(before) ? undefined : isOfToday ? 'Today' : format(sent, 'EEEE, MMMM do'),
    showsTime: isOfToday && showsTime(run),
  }
}

/** The corners of a bubble: small where the next one of its run follows on, at its author's side. */
export const cornersOf = (run: Run | undefined, isOwn: boolean) => {
  const above = run === 'MIDDLE' || run === 'LAST' ? 2 : 15
  const below = run === 'FIRST' || run === 'MIDDLE' ? 2 : 15
  return isOwn
    ? {borderRadius: 15, borderTopRightRadius: above, borderBottomRightRadius: below}
    : {borderRadius: 15, borderTopLeftRadius: above, borderBottomLeftRadius: below}
}
