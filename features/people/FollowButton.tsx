import {Button} from '@/ui/forms/Button'
import {useFollow} from './useFollow'

type Props = {
  username: string
  /** As `useFollowed` tells it. */
  isFollowed: boolean
  /** The server has agreed. */
  onChange?: (isFollowed: boolean) => void
}

/** Follows a member, or no longer. */
export function FollowButton({username, isFollowed, onChange}: Props) {
  const {changeFollow, isBusy} = useFollow()
  const press = async () => {
    if (await changeFollow(username, !isFollowed)) onChange?.(!isFollowed)
  }
  return (
    <Button
      kind={isFollowed ? 'smallSecond' : 'small'}
      title={isFollowed ? 'Following' : 'Follow'}
      isLoading={isBusy}
      onPress={() => void press()}
    />
  )
}
