import {inboxOf, unreadIn} from './chats'
import {data} from '../data'
import type {Member} from '../fixtures/members'

/** What a member was told, of one group or of all. */
export const activitiesOf = (me: Member, group = '') =>
  data.activities
    .filter(({ownerId, groupId}) => ownerId === me.id && (!group || String(groupId) === group))
    .map(({activity}) => activity)

export const unreadOf = (me: Member) => {
  const notifications = activitiesOf(me).filter(({read_at}) => !read_at).length
  const messages = inboxOf(me).reduce((sum, chat) => sum + unreadIn(me, chat), 0)
  return {unread: notifications, notifications, messages}
}

/** Marks what leads to a record as read, and tells how much that was. */
export const readAbout = (me: Member, screen: string, id: number) => {
  const news = activitiesOf(me).filter(
    ({read_at, link}) => !read_at && link?.screen === screen && link.params?.id === id,
  )
  for (const one of news) one.read_at = new Date().toISOString()
  return news.length
}
