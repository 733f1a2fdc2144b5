import {SafeAreaView} from '@/ui/frame/SafeAreaView'
import {bottomMenuHeightNewSafeAreaView} from '@/ui/frame/menuHeight'
import {DetailsHeader} from '@/ui/header/DetailsHeader'
import type {ScreenProps} from '@/ui/screen'
import {NewMyWardrobe} from '@/ui/wardrobe/grid/NewMyWardrobe'
import {useWayBack} from './useWayBack'

/** The own wardrobe alone: to filter, to sort, and to choose items for an order or a post. */
export default function NewMyWardrobeScreen({navigation, route}: ScreenProps<'NewMyWardrobeScreen'>) {
  const onBack = useWayBack(navigation)
  return (
    <SafeAreaView>
      <DetailsHeader onClick={onBack} />
      <NewMyWardrobe
        navigation={navigation}
        route={route}
        customContainerStyle={{marginBottom: bottomMenuHeightNewSafeAreaView}}
      />
    </SafeAreaView>
  )
}
