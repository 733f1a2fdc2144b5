import type {ScreenProps} from '@/ui/screen'
import {LoadedItemForm} from './LoadedItemForm'

/** Enters a new item, or edits one of the wardrobe. */
export function EditProductScreen({route}: ScreenProps<'EditProductScreen'>) {
  const {
    productId,
    productActionListSelectedAction: action,
    charityId,
    schoolId,
    showOnlyPackageInfo,
  } = route.params ?? {}
  return (
    <LoadedItemForm
      productId={productId}
      purpose={{action, charityId, schoolId}}
      showOnlyPackageInfo={showOnlyPackageInfo}
    />
  )
}
