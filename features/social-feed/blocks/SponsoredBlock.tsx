import {ScrollView, StyleSheet, View} from 'react-native'

import type {SocialFeedItem} from '@/api/records/social-feed'
import {withSign} from '@/lib/price'
import {useAppSize} from '@/ui/frame/useAppSize'
import {Avatar} from '@/ui/images/Avatar'
import {Image} from '@/ui/images/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {
  title?: string
  avatar?: string | null
  items: readonly SocialFeedItem[]
  headerHandler?: () => void
  onPress: (product: SocialFeedItem) => void
}

const styles = StyleSheet.create({
  block: {gap: space.m},
  head: {flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: size.touch, marginHorizontal: space.page},
  name: {fontSize: 13, lineHeight: 16},
  mark: {fontSize: 8, lineHeight: 12},
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: space.gap, paddingHorizontal: space.page},
  row: {gap: space.gap, paddingHorizontal: space.page},
  picture: {width: '100%', borderRadius: radius.card, backgroundColor: colors.picture},
})

const priceOf = ({price, sale_price, price_currency = ''}: SocialFeedItem) =>
  Number(price) > 0 || Number(sale_price) > 0
    ? withSign((Number(sale_price) ? sale_price : price) ?? '', price_currency)
    : ''

/** Products that a shop pays for to be shown. */
export function SponsoredBlock({title, avatar, items, headerHandler, onPress}: Props) {
  const appWidth = useAppSize().width
  const isSingle = items.length === 1
  const width = isSingle ? appWidth - 2 * space.page : (appWidth - 2 * space.page - space.gap) / 2
  const cards = items.map(item => {
    const price = priceOf(item)
    return (
      <Touchable key={item.id} style={{width}} aria-label={`${item.name} ${price}`} onPress={() => onPress(item)}>
        <Image
          source={item.image}
          style={[styles.picture, {height: isSingle ? width : 200}]}
          contentFit="cover"
          priority="high"
          alt=""
        />
        <Text type="smallName" numberOfLines={1}>
          {item.name}
        </Text>
        {!!price && (
          <Text type="caption" font="ClashDisplayVariableRegular">
            {price}
          </Text>
        )}
      </Touchable>
    )
  })
  return (
    <View style={styles.block}>
      <Touchable style={styles.head} aria-label={`${title}, Sponsored`} onPress={headerHandler}>
        <Avatar url={avatar} place={25} />
        <View>
          <Text type="name" style={styles.name}>
            {title}
          </Text>
          <Text type="body" tone="secondary" style={styles.mark}>
            Sponsored
          </Text>
        </View>
      </Touchable>
      {items.length < 5 && items.length !== 3 ? (
        <View style={styles.grid}>{cards}</View>
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {cards}
        </ScrollView>
      )}
    </View>
  )
}
