import {StyleSheet, View} from 'react-native'

import type {ListedItem} from '@/api/records/items'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {EmptyListPlaceholder} from '@/ui/lists/EmptyListPlaceholder'
import {PagedList} from '@/ui/lists/PagedList'
import type {ShownList} from '@/ui/lists/shownList'
import {Text} from '@/ui/Text'
import {radius, space} from '@/ui/theme/themed'
import {FoundTile} from '../products/FoundTile'
import {DiscoverSceleton} from './DiscoverSceleton'

type Props = {
  title: string
  list: ShownList<ListedItem>
  /** How many rows show that they load. */
  loadingRows: number
  onSeeAll: () => void
  onShop: () => void
}

const gap = 5
const styles = StyleSheet.create({
  section: {gap: space.m, paddingHorizontal: space.page},
  tile: {marginBottom: gap},
  button: {alignSelf: 'center', width: '50%'},
})

/** Things of one kind, with the way to all the others. */
export function ItemSection({title, list, loadingRows, onSeeAll, onShop}: Props) {
  const translate = useTranslate()
  const {width} = useAppSize()
  const isEmpty = !list.items.length && !list.isLoading && !list.hasFailed
  return (
    <View style={styles.section}>
      <Text type="heading">{translate(title)}</Text>
      <PagedList
        list={list}
        numColumns={3}
        renderItem={({item}) => (
          <View style={styles.tile}>
            <FoundTile item={item} width={(width - 50) / 3} whiteOn="#AEE8B3" />
          </View>
        )}
        skeleton={<DiscoverSceleton rows={loadingRows} />}
        empty={<EmptyListPlaceholder title="Oh no!" description="No results found" />}
      />
      <VeskButton
        title={isEmpty ? 'Go to Shopping' : 'See All'}
        type="green"
        size="XLarge"
        radius={radius.pill}
        disabled={list.isLoading}
        customStyles={styles.button}
        onPress={isEmpty ? onShop : onSeeAll}
      />
    </View>
  )
}
