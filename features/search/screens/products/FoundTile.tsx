import {StyleSheet, View} from 'react-native'

import type {CouponInfo} from '@/api/records/coupons'
import type {DiscoverUser} from '@/api/records/people'
import {productBadge} from '@/lib/productBadge'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {CouponMark} from '@/ui/images/CouponMark'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {usePush} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, size} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type FoundProduct = NonNullable<DiscoverUser['items']>[number]
type Props = {
  item: FoundProduct & CouponInfo & {name?: string}
  width: number
  /** The colour of a label on which white letters stand. */
  whiteOn: string
}

const styles = StyleSheet.create({
  tile: {aspectRatio: 1, borderRadius: radius.picture, overflow: 'hidden'},
  picture: {...StyleSheet.absoluteFill, backgroundColor: colors.picture},
  badge: {
    position: 'absolute',
    top: 5,
    maxWidth: '90%',
    minHeight: size.badge,
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: size.badge / 2,
    backgroundColor: colors.white,
  },
  right: {right: 5},
  left: {left: 5},
})

/** A thing that a search or a brand has brought, as a small picture. */
export function FoundTile({item, width, whiteOn}: Props) {
  const translate = useTranslate()
  const push = usePush()
  const {id, type, url, image, coupon, coupon_count} = item
  const badge = productBadge(item)
  // Only the server's own labels have a colour.
  const isLabel = type === 'FEED_ITEM'
  const color = isLabel ? item.feature_color : undefined

  const open = () => {
    if (type === 'ITEM' && !url) return push('ProductDetailsScreen', {productId: id})
    return push('ExternalProductCartScreen', {
      selectedItem: {...item, url: url ?? undefined},
      couponData: {coupon, coupon_count},
      sessionActionView: 'DISCOVER',
    })
  }
  return (
    <Touchable
      style={[styles.tile, {width}]}
      aria-label={[item.name ?? translate('Item'), badge].filter(Boolean).join(', ')}
      onPress={type === 'ITEM' || type === 'FEED_ITEM' ? open : undefined}
    >
      <Image
        style={styles.picture}
        source={image || imageConstants.noPicture}
        recyclingKey={`${type}${id}`}
        contentFit="cover"
        alt=""
      />
      {!!badge && (
        <View style={[styles.badge, isLabel ? styles.left : styles.right, !!color && {backgroundColor: color}]}>
          <Text type="tag" tone={color === whiteOn ? 'white' : 'ink'} numberOfLines={1}>
            {badge}
          </Text>
        </View>
      )}
      {!!coupon && <CouponMark />}
    </Touchable>
  )
}
