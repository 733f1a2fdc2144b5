import type {PublicProfile} from '@/api/records/people'
import {api} from '@/api/table'
import {changeKnown, tellKnown} from '@/api/useLastKnown'
import {useServer} from '@/api/useServer'
import {useDoublePress} from '@/lib/useDoublePress'
import {useCheckAuth} from '@/ui/useCheckAuth'
import {isDone} from './isDone'

type Friendship = 'none' | 'asked' | 'friends'

/** How far the user and a member have come, as `useLastKnown` tells it. */
export const friendshipWith = (username: string) => `members/${username}/friendship`
export const friendshipOf = ({isFriendWith, friendRequest}: PublicProfile): Friendship =>
  isFriendWith ? 'friends' : friendRequest ? 'asked' : 'none'

/** Asks a member to be friends, takes that back, or ends a friendship. Tells whether the server has agreed. */
export const useFriendship = () => {
  const {send, once, isBusy} = useServer({outlives: true})
  const checkAuth = useCheckAuth()
  const isDouble = useDoublePress()

  const ask = (username: string) =>
    send('POST', api.relationshipsInvitations('friends'), {body: {username}, repeats: true})
  const end = (username: string) =>
    send('DELETE', api.relationships('friends'), {body: {}, query: {username}, repeats: true, mayBeGone: true})

  const changeFriendship = async (profile: PublicProfile) => {
    const {username} = profile
    const fact = friendshipWith(username)
    const wish = friendshipOf(profile) === 'none' ? 'asked' : 'none'
    if (!checkAuth() || isDouble(fact, wish)) return false
    return changeKnown<Friendship>(fact, wish, async (next, before) => {
      if (next !== 'none') return isDone(send, username, await ask(username), now => friendshipOf(now) !== 'none')
      if (before?.value !== 'friends') {
        // The other may have said yes meanwhile, and what takes a request back ends a friendship, too.
        const now = await send('GET', api.getProfile(username))
        if (!now.ok) return false
        if (now.data.isFriendWith) {
          tellKnown(fact, 'friends')
          return false
        }
      }
      return isDone(send, username, await end(username), now => friendshipOf(now) === 'none')
    })
  }
  return {changeFriendship, once, isBusy}
}
