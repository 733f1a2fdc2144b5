import {Screen} from '@/ui/frame/Screen'
import {ResellPurchaseFilterList} from './lists/ResellPurchaseFilterList'

export const ResellPurchaseFilterListScreen = () => (
  <Screen menu>
    <ResellPurchaseFilterList />
  </Screen>
)
