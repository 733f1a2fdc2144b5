import type {UserRow} from '@/api/records/people'
import {useLastKnown} from '@/api/useLastKnown'
import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {followOf, useFollow} from './useFollow'

type Props = {
  /** As the server sent the member, since the record's age decides whether it still holds. */
  user: Pick<UserRow, 'username' | 'following'>
  /** The server has agreed. */
  onChange?: (isFollowed: boolean) => void
}

/** Follows a member of a list, or no longer. */
export function FollowButton({user, onChange}: Props) {
  const translate = useTranslate()
  const {username, following} = user
  const [isFollowed] = useLastKnown(followOf(username), user, !!following)
  const {changeFollow} = useFollow()
  const title = isFollowed ? 'Following' : 'Follow'
  const press = async () => {
    if (await changeFollow(username, !isFollowed)) onChange?.(!isFollowed)
  }
  return (
    <Button
      kind={isFollowed ? 'smallSecond' : 'small'}
      title={title}
      aria-label={`${translate(title)}, @${username}`}
      onPress={() => void press()}
    />
  )
}
