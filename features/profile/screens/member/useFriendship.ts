import type {PublicProfile} from '@/api/records/people'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {useAppDispatch} from '@/store'
import {relationshipChanged} from '@/store/relationships'
import {useCheckAuth} from '@/ui/useCheckAuth'

/** Asks a member to be friends, takes that back, or ends a friendship. Tells whether the server has agreed. */
export const useFriendship = () => {
  const {send, once, isBusy} = useServer({outlives: true})
  const dispatch = useAppDispatch()
  const checkAuth = useCheckAuth()

  const changeFriendship = async ({username, friendRequest, isFriendWith}: PublicProfile) => {
    if (!checkAuth()) return false
    const toggles = username
    if (friendRequest && !isFriendWith) {
      // The other may have said yes meanwhile, and what takes a request back ends a friendship, too.
      const now = await send('GET', api.getProfile(username))
      if (!now.ok) return false
      if (now.data.isFriendWith) {
        dispatch(relationshipChanged({username, friendRequest: false, isFriendWith: true}))
        return false
      }
    }
    if (friendRequest || isFriendWith) {
      const {ok} = await send('DELETE', api.relationships('friends'), {body: {}, query: {username}, toggles})
      if (ok) dispatch(relationshipChanged({username, friendRequest: false, isFriendWith: false}))
      return ok
    }
    const {ok} = await send('POST', api.relationshipsInvitations('friends'), {body: {username}, toggles})
    if (ok) dispatch(relationshipChanged({username, friendRequest: true}))
    return ok
  }
  return {changeFriendship, once, isBusy}
}
