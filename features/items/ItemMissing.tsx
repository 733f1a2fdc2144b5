import {hangerDrawing} from '@/ui/icons/drawings'
import {EmptyListPlaceholder} from '@/ui/lists/EmptyListPlaceholder'

/** Stands on an item's page when there is no such item, or no longer. */
export const ItemMissing = ({goBack}: {goBack: () => void}) => (
  <EmptyListPlaceholder
    icon={hangerDrawing}
    title="Item not found"
    description="This item is no longer available."
    btnText="Go Back"
    btnCustomStyles={{width: 200}}
    onClick={goBack}
  />
)
