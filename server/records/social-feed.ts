import type {SharedItem} from '@/api/records/chats'
import type {SocialAuthor} from '@/api/records/social-feed'
import {data} from '../data'
import type {Member} from '../fixtures/members'
import {influencers} from '../fixtures/social'
import {entries, swipeVideos} from '../fixtures/social-feed'
import {follows, ownerOf, withUsername} from './people'

type Account = (typeof influencers)[number]

/** An account of another network, with whether the person who asks follows it. */
export const accountFor = (me: Member | undefined, account: Account) => ({
  ...account,
  following: data.socialFollows.some(({by, account: id}) => by === me?.id && id === account.id),
})

/** Whoever writes for the social feed: a member, or an account of another network. */
export const authorFor = (me: Member | undefined, username: string): SocialAuthor & {url?: string} => {
  const member = withUsername(username)
  if (!member)
    return accountFor(
      me,
      influencers.find(one => one.username === username)!,
    )
  return {...ownerOf(member.id), type: 'VESK', following: !!me && follows(me.id, member.id)}
}

/** An entry of the social feed as it stands in a chat. */
export const sharedEntry = (me: Member | undefined, ref: string): SharedItem | undefined => {
  const found = [...entries, ...swipeVideos].find(({id}) => String(id) === ref)
  if (!found) return undefined
  const {id, author, picture} = found
  const {avatar} = authorFor(me, author)
  return {
    type: 'SOCIAL_POST',
    id,
    created_by: {username: author, avatar},
    images: [{url: picture}],
    link: {screen: 'SocialListScreen', params: {shareId: id}},
  }
}
