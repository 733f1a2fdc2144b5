import {DetailsHeader} from '@/ui/header/DetailsHeader'
import {Screen} from '@/ui/frame/Screen'
import type {ScreenProps} from '@/ui/screen'
import {ResellOrdersFilterList} from '../ResellOrdersFilterList'

export const ResellOrdersFilterListScreen = ({navigation}: ScreenProps<'ResellOrdersFilterListScreen'>) => (
  <Screen header={<DetailsHeader onClick={navigation.goBack} />}>
    <ResellOrdersFilterList />
  </Screen>
)
