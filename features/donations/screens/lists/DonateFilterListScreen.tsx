import {Screen} from '@/ui/frame/Screen'
import {OrderList} from '../../OrderList'

export const DonateFilterListScreen = () => (
  <Screen menu title="Completed Donations">
    <OrderList kind="donation" />
  </Screen>
)
