import type {UserRow} from '@/api/records/people'
import {useLastKnown} from '@/api/useLastKnown'
import {Button} from '@/ui/forms/Button'
import {followOf, useFollow} from './useFollow'

type Props = {
  /** As the server sent the member, since the record's age decides whether it still holds. */
  user: Pick<UserRow, 'username' | 'following'>
  /** The server has agreed. */
  onChange?: (isFollowed: boolean) => void
}

/** Follows a member of a list, or no longer. */
export function FollowButton({user, onChange}: Props) {
  const {username, following} = user
  const [isFollowed] = useLastKnown(followOf(username), user, !!following)
  const {changeFollow} = useFollow()
  const press = async () => {
    if (await changeFollow(username, !isFollowed)) onChange?.(!isFollowed)
  }
  return (
    <Button
      kind={isFollowed ? 'smallSecond' : 'small'}
      title={isFollowed ? 'Following' : 'Follow'}
      onPress={() => void press()}
    />
  )
}
