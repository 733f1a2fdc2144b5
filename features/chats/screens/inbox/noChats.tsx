import {speechBubbleDrawing} from '@/ui/icons/drawings'
import {EmptyListPlaceholder} from '@/ui/lists/EmptyListPlaceholder'

/** Invites to write to somebody. */
export const noChats = (
  <EmptyListPlaceholder
    icon={speechBubbleDrawing}
    iconAsLast
    height={125}
    title="Message friends on VESK"
    titleCustomStyles={{fontSize: 22, lineHeight: 28}}
    description="Send private messages or share your favourite outfits directly with friends."
  />
)
