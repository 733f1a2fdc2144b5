import {ScrollView, StyleSheet} from 'react-native'

import type {Post} from '@/api/records/wall'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {imageConstants} from '@/ui/images/imageConstants'
import {useNavigate} from '@/ui/navigate'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {Image} from '@/ui/images/Image'

const styles = StyleSheet.create({
  items: {gap: space.m, paddingHorizontal: space.page},
  item: {width: 56, height: 56, borderRadius: radius.picture, overflow: 'hidden'},
  picture: {flex: 1, backgroundColor: colors.picture},
})

/** The pieces of a wardrobe that a post names. */
export function TaggedItems({items}: Pick<Post, 'items'>) {
  const translate = useTranslate()
  const navigate = useNavigate()
  if (!items?.length) return null
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.items}>
      {items.map(({id, image}) => (
        <Touchable
          key={id}
          style={styles.item}
          aria-label={translate('Item')}
          onPress={() => navigate('ProductDetailsScreen', {productId: id})}
        >
          <Image style={styles.picture} source={image || imageConstants.noPicture} contentFit="cover" alt="" />
        </Touchable>
      ))}
    </ScrollView>
  )
}
