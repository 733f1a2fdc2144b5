import {Screen} from '@/ui/frame/Screen'
import {SwapTabs} from './SwapTabs'

/** The swaps in which the viewer gets the parcel. */
export const SwapPurchaseFilterList = () => (
  <Screen menu title="Swap - Purchase">
    <SwapTabs side="RECEIVER" />
  </Screen>
)
