import {Screen} from '@/ui/frame/Screen'
import {ResellPurchaseFilterList} from '../ResellPurchaseFilterList'

export const ResellPurchaseFilterListScreen = () => (
  <Screen menu>
    <ResellPurchaseFilterList />
  </Screen>
)
