import type {WishlistProduct} from '@/api/records/wishlists'
import {ActionRow} from '@/ui/overlay/ActionRow'
import {ActionsModal} from '@/ui/overlay/ActionsModal'
import {useAddToWardrobe} from './useAddToWardrobe'

type Props = {
  product: WishlistProduct
  /** Shows the product's price alert. */
  onPriceAlert?: () => void
  onDelete: () => void
  onClose: () => void
}

/** What its owner can do with a wish. */
export function WishMenu({product, onPriceAlert, onDelete, onClose}: Props) {
  const addToWardrobe = useAddToWardrobe()
  return (
    <ActionsModal label="More options" handleCancel={onClose}>
      {onPriceAlert && (
        <ActionRow
          title="Price Alert"
          onPress={() => {
            onClose()
            onPriceAlert()
          }}
        />
      )}
      <ActionRow title="Add To Wardrobe" onPress={() => addToWardrobe(product, onClose)} />
      <ActionRow title="Delete" isDanger onPress={onDelete} />
    </ActionsModal>
  )
}
