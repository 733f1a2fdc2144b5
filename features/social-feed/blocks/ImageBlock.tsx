import {StyleSheet, View} from 'react-native'

import type {SocialFeedItem} from '@/api/records/social-feed'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Image} from '@/ui/images/Image'
import {Carousel} from '@/ui/lists/Carousel'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import type {CartHandler} from './SocialBlock'
import {ShopButton} from './ShopButton'

type Props = {
  items: readonly SocialFeedItem[]
  cartHandler?: CartHandler
  /** Where the single picture leads. */
  onPress?: () => void
}

const styles = StyleSheet.create({
  block: {marginHorizontal: space.page, borderRadius: radius.card, overflow: 'hidden'},
  picture: {width: '100%', aspectRatio: 1, backgroundColor: colors.picture},
})

/** One picture, or several side by side. */
export function ImageBlock({items, cartHandler, onPress}: Props) {
  const translate = useTranslate()
  const width = useAppSize().width - 2 * space.page
  const [first] = items
  // An outfit is higher than wide, with something in each of its corners.
  const contentFit = first?.type === 'STYLING' ? 'contain' : 'cover'
  const picture = (url?: string | null) => (
    <Image source={url} style={styles.picture} contentFit={contentFit} priority="high" alt="" />
  )
  if (first?.carousel) {
    return (
      <View style={styles.block}>
        <Carousel
          data={items.flatMap(({images = []}) => images)}
          width={width}
          dots="over"
          renderItem={({id, path, shopping}) => (
            <View>
              {picture(path)}
              {shopping && cartHandler && <ShopButton onPress={() => cartHandler(id, 'image')} />}
            </View>
          )}
        />
      </View>
    )
  }
  return (
    <View style={styles.block}>
      <Touchable aria-label={first?.name || translate('Picture')} onPress={onPress}>
        {picture(first?.image)}
      </Touchable>
      {first?.type === 'ITEM' && cartHandler && <ShopButton onPress={() => cartHandler(first.id, 'ITEM')} />}
    </View>
  )
}
