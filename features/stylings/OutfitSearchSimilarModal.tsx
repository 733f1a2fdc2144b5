import {StyleSheet, View} from 'react-native'

import type {ListedItem} from '@/api/records/items'
import {usePictureSearch} from '@/features/items/usePictureSearch'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {GridSkeleton} from '@/ui/lists/GridSkeleton'
import {PagedList} from '@/ui/lists/PagedList'
import {useNavigate} from '@/ui/navigate'
import {BottomSheet} from '@/ui/overlay/BottomSheet'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {Image} from '@/ui/images/Image'

type SimilarProps = {
  /** The picture to search by. */
  imgUrl: string
  onClose: () => void
}

const styles = StyleSheet.create({
  page: {flex: 1, gap: space.m, paddingTop: space.m, paddingHorizontal: space.page - space.gap / 2},
  title: {textAlign: 'center'},
  tile: {margin: space.gap / 2, gap: space.m},
  picture: {aspectRatio: 1 / 1.3, borderRadius: radius.card, backgroundColor: colors.picture},
  shop: {flexDirection: 'row', alignItems: 'center', gap: space.m},
  icon: {width: 22, height: 22, borderRadius: 11, backgroundColor: colors.white},
  name: {flex: 1, textTransform: 'capitalize'},
})

function Similar({imgUrl, onClose}: SimilarProps) {
  const translate = useTranslate()
  const navigate = useNavigate()
  const found = usePictureSearch({body: {img_url: imgUrl}, version: '3.0'})
  return (
    <View style={styles.page}>
      <Text type="heading" style={styles.title}>
        {translate('Shop Similar')}
      </Text>
      <PagedList
        list={found}
        numColumns={2}
        skeleton={<GridSkeleton columns={2} rows={3} gap={space.gap} ratio={1 / 1.3} radius={radius.card} lines={1} />}
        empty="No items found"
        renderItem={({item}) => (
          <Touchable
            style={styles.tile}
            aria-label={[item.name, item.user?.username].filter(Boolean).join(', ')}
            onPress={() => {
              navigate('ExternalProductCartScreen', {selectedItem: itemToOpen(item)})
              onClose()
            }}
          >
            <Image style={styles.picture} source={item.img} contentFit="cover" priority="high" alt="" />
            <View style={styles.shop}>
              <Image style={styles.icon} source={item.user?.source_icon ?? item.user?.avatar} alt="" />
              <Text type="name" numberOfLines={1} style={styles.name}>
                {item.user?.username}
              </Text>
            </View>
          </Touchable>
        )}
      />
    </View>
  )
}

const itemToOpen = ({url, img, ...item}: ListedItem) => ({...item, url: url ?? undefined, img: img ?? undefined})

/** What shops sell that looks like a picture. */
export function OutfitSearchSimilarModal({isOpen, ...similar}: SimilarProps & {isOpen: boolean}) {
  return (
    <BottomSheet label="Shop Similar" isOpen={isOpen} onClose={similar.onClose} height="75%" handle="outside">
      <Similar key={similar.imgUrl} {...similar} />
    </BottomSheet>
  )
}
