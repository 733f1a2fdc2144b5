import {useEffect, useState} from 'react'

import {Spinner} from '@/ui/frame/Spinner'
import {HeartIcon} from '@/ui/icons/HeartIcon'
import {ActionRow} from '@/ui/overlay/ActionRow'
import {colors} from '@/ui/theme/colors'
import {size} from '@/ui/theme/themed'

/** The menu of another member's item. */
export function ForeignUserProfileActionsContent({
  isLike,
  onAddToFavorites,
}: {
  isLike?: boolean
  onAddToFavorites: () => void
}) {
  const [settled, setSettled] = useState<boolean>()
  useEffect(() => {
    const timer = setTimeout(() => setSettled(!!isLike), 200)
    return () => clearTimeout(timer)
  }, [isLike])

  if (settled !== !!isLike) return <Spinner style={{height: size.row}} />
  return (
    <ActionRow
      title={isLike ? 'Remove from favorites' : 'Add to Favorites'}
      icon={<HeartIcon size={20} color={colors.accent} filled={isLike} />}
      onPress={onAddToFavorites}
    />
  )
}
