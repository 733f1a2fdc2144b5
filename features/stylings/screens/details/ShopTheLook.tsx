import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import type {StylingItem} from '@/api/records/stylings'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Image} from '@/ui/images/Image'
import {usePush} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {OutfitSearchSimilarModal} from '../../OutfitSearchSimilarModal'

export const tileSize = 100

const styles = StyleSheet.create({
  title: {paddingHorizontal: space.page},
  row: {gap: space.gap, paddingHorizontal: space.page},
  tile: {
    width: tileSize,
    height: tileSize,
    borderRadius: radius.picture,
    overflow: 'hidden',
  },
  picture: {flex: 1, backgroundColor: colors.picture},
})

/** What an outfit is made of. Each piece leads to its shop, or else to what looks like it. */
export function ShopTheLook({items}: {items: readonly StylingItem[]}) {
  const translate = useTranslate()
  const push = usePush()
  const [similarTo, setSimilarTo] = useState<string>()

  const open = (item: StylingItem) => {
    const url = item.styling_item_url || item.url
    if (url) push('ExternalProductCartScreen', {selectedItem: {...item, url, img: item.image}})
    else if (item.image) setSimilarTo(item.image)
  }
  return (
    <>
      <Text type="heading" style={styles.title}>
        {translate('Shop the Look:')}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {items.map((item, at) => (
          <Touchable
            key={item.styling_item_id ?? at}
            style={styles.tile}
            aria-label={item.name || translate('Item')}
            onPress={() => open(item)}
          >
            <Image source={item.used_image?.path} style={styles.picture} contentFit="contain" alt="" />
          </Touchable>
        ))}
      </ScrollView>
      <OutfitSearchSimilarModal isOpen={!!similarTo} imgUrl={similarTo ?? ''} onClose={() => setSimilarTo(undefined)} />
    </>
  )
}
