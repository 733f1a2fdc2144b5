import {Screen} from '@/ui/frame/Screen'
import {DetailsHeader} from '@/ui/header/DetailsHeader'
import type {ScreenProps} from '@/ui/screen'
import {OrderList} from '../../OrderList'

export const DonateFilterListScreen = ({navigation}: ScreenProps<'DonateFilterListScreen'>) => (
  <Screen header={<DetailsHeader onClick={navigation.goBack} />}>
    <OrderList kind="donation" />
  </Screen>
)
