import {DetailsHeader} from '@/ui/header/DetailsHeader'
import {Screen} from '@/ui/frame/Screen'
import type {ScreenProps} from '@/ui/screen'
import {ResellPurchaseFilterList} from '../ResellPurchaseFilterList'

export const ResellPurchaseFilterListScreen = ({navigation}: ScreenProps<'ResellPurchaseFilterListScreen'>) => (
  <Screen header={<DetailsHeader onClick={navigation.goBack} />}>
    <ResellPurchaseFilterList />
  </Screen>
)
