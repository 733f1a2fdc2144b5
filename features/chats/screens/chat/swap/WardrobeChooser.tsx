import {StyleSheet} from 'react-native'

import type {WardrobeAnswer} from '@/api/records/wardrobe'
import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {entriesOf} from '@/features/wardrobe/gridEntry'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Image} from '@/ui/images/Image'
import {GridSkeleton} from '@/ui/lists/GridSkeleton'
import {PagedList} from '@/ui/lists/PagedList'
import {useOnly} from '@/ui/lists/useOnly'
import {usePagedList} from '@/ui/lists/usePagedList'
import {useIsStillHere} from '@/ui/navigate'
import {BottomSheet} from '@/ui/overlay/BottomSheet'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {
  username: string
  isOpen: boolean
  disabled: boolean
  onChoose: (id: Id, isStillOpen: () => boolean) => void
  onClose: () => void
}

const styles = StyleSheet.create({
  title: {textAlign: 'center', marginVertical: space.m},
  // Each tile brings half of what lies between two.
  tiles: {paddingHorizontal: space.page - space.s / 2, paddingBottom: space.xl},
  tile: {padding: space.s / 2},
  picture: {width: '100%', aspectRatio: 1, borderRadius: radius.field, backgroundColor: colors.picture},
})

const read = ({items, info}: WardrobeAnswer) => ({items: Array.isArray(items) ? entriesOf(items) : [], info})

function Items({username, disabled, onChoose}: Props) {
  const translate = useTranslate()
  const isStillHere = useIsStillHere()
  const all = usePagedList(page => api.getCustomerWardrobe(page, 18, '', username, undefined, '400x400'), {
    read: answer => read(answer),
  })
  const list = useOnly(all, ({product}) => !product.sold && !product.swapped)
  return (
    <PagedList
      list={list}
      numColumns={3}
      contentContainerStyle={styles.tiles}
      keyExtractor={({product}) => String(product.id)}
      header={
        <Text type="heading" style={styles.title}>
          {translate('Add Items')}
        </Text>
      }
      skeleton={<GridSkeleton columns={3} rows={4} gap={space.s} radius={radius.field} />}
      empty="This wardrobe is empty"
      renderItem={({item: {product, imageUrl}}) => (
        <Touchable
          style={styles.tile}
          aria-label={product.name}
          disabled={disabled}
          onPress={() => onChoose(product.id, isStillHere)}
        >
          <Image style={styles.picture} source={imageUrl} recyclingKey={String(product.id)} alt="" />
        </Touchable>
      )}
    />
  )
}

/** The other member's wardrobe, from which one asks for something. */
export const WardrobeChooser = (props: Props) => (
  <BottomSheet label="Add Items" height="80%" isOpen={props.isOpen} onClose={props.onClose}>
    <Items {...props} />
  </BottomSheet>
)
