import {IconButton} from '@/ui/forms/IconButton'
import {HeartIcon} from '@/ui/icons/HeartIcon'
import {colors} from '@/ui/theme/colors'
import {useLike} from './useLike'

type Props = {
  /** What the list holds of the thing; tells one row's like from another's. */
  record: object
  like?: boolean
  likes?: number
  /** Sends the like, and tells whether the server took it. */
  onLike: (like: boolean) => Promise<boolean | undefined>
}

export function LikeButton({record, like, likes, onLike}: Props) {
  const shown = useLike(record, {like: !!like, likes: likes ?? 0}, onLike)
  return (
    <IconButton label="Like" count={shown.likes} isOn={shown.like} onPress={shown.toggle}>
      <HeartIcon size={22} color={shown.like ? colors.heart : undefined} filled={shown.like} />
    </IconButton>
  )
}
