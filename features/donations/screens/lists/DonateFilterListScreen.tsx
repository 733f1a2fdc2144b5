import {Screen} from '@/ui/frame/Screen'
import {OrderList} from '../../OrderList'

export const DonateFilterListScreen = () => (
  <Screen menu title="Donations">
    <OrderList kind="donation" />
  </Screen>
)
