import {Screen} from '@/ui/frame/Screen'
import {DetailsHeader} from '@/ui/header/DetailsHeader'
import {TitleRow} from '@/ui/header/TitleRow'
import type {ScreenProps} from '@/ui/screen'
import {SwapTabs} from './SwapTabs'

/** The swaps in which the viewer gets the parcel. */
export const SwapPurchaseFilterList = ({navigation}: ScreenProps<'SwapPurchaseFilterListScreen'>) => (
  <Screen header={<DetailsHeader onClick={navigation.goBack} />}>
    <TitleRow title="Swap - Purchase" />
    <SwapTabs side="RECEIVER" />
  </Screen>
)
