import type {ScreenProps} from '@/ui/screen'
import {LoadedItemForm} from './LoadedItemForm'

/** Offers an item for sale or for swap, after that was chosen in a menu. */
export function ResellSwapAddProductScreen({route}: ScreenProps<'ResellSwapAddProductScreen'>) {
  const {productId, actionName: action, isResellForCharity, charityId} = route.params
  return <LoadedItemForm productId={productId} purpose={{action, isResellForCharity, charityId}} />
}
