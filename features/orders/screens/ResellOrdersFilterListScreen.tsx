import {Screen} from '@/ui/frame/Screen'
import {ResellOrdersFilterList} from '../ResellOrdersFilterList'

export const ResellOrdersFilterListScreen = () => (
  <Screen menu>
    <ResellOrdersFilterList />
  </Screen>
)
