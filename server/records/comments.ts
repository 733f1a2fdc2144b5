import type {Comment, CommentsPage} from '@/api/records/social'
import {data} from '../data'
import type {Comment as Kept} from '../fixtures/comments'
import {likesOf} from './likes'
import {page} from '../page'
import {ownerOf, withUsername} from './people'

export const commentsOn = (kind: string, ref: string) =>
  data.comments.filter(comment => comment.kind === kind && comment.ref === ref)

const marksIn = (text: string) =>
  text.split(/\s+/).flatMap(mark => {
    const member = mark.startsWith('@') && withUsername(mark.slice(1))
    return member ? [{mark, username: member.username}] : []
  })

/** A comment as a member sees it. */
export const commentFor = (me: number, {id, by, text, created_at}: Kept): Comment => {
  const {username, avatar} = ownerOf(by)
  const repliesCount = data.comments.filter(({replyTo}) => replyTo === id).length
  return {id, username, avatar, text, marks: marksIn(text), created_at, ...likesOf(me, 'comments', id), repliesCount}
}

/** One page of comments, or of the replies to one, with the count of all. */
export const commentsPage = (me: number, all: Kept[], shown: Kept[], query: URLSearchParams): CommentsPage => {
  const {items, info} = page(shown, query)
  return {items: items.map(one => commentFor(me, one)), info: {...info, total_comments: all.length}}
}
