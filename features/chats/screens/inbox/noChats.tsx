import {speechBubbleDrawing} from '@/ui/icons/drawings'
import {EmptyListPlaceholder} from '@/ui/lists/EmptyListPlaceholder'
import {typeStyles} from '@/ui/theme/fonts'

/** Invites to write to somebody. */
export const noChats = (
  <EmptyListPlaceholder
    icon={speechBubbleDrawing}
    iconAsLast
    height={125}
    title="Message friends on VESK"
    titleCustomStyles={typeStyles.title}
    description="Send private messages or share your favourite outfits directly with friends."
  />
)
