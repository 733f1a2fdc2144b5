import {Screen} from '@/ui/frame/Screen'
import {ResellOrdersFilterList} from './lists/ResellOrdersFilterList'

export const ResellOrdersFilterListScreen = () => (
  <Screen menu>
    <ResellOrdersFilterList />
  </Screen>
)
