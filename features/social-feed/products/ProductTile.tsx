import {StyleSheet, View} from 'react-native'

import type {VisibleProduct} from '@/api/records/social-feed'
import {productBadge} from '@/lib/productBadge'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Avatar} from '@/ui/images/Avatar'
import {CouponMark} from '@/ui/images/CouponMark'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {useNavigate, usePush} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {
  product: VisibleProduct
  /** The feature that shows it, for the log. */
  sessionActionView?: string
}

const styles = StyleSheet.create({
  tile: {
    height: 200,
    marginHorizontal: space.gap / 2,
    marginBottom: space.gap,
    borderRadius: radius.card,
    overflow: 'hidden',
  },
  picture: {flex: 1, backgroundColor: colors.picture},
  logo: {position: 'absolute', right: space.m, top: space.m},
  badge: {
    position: 'absolute',
    left: space.m,
    bottom: space.m,
    paddingHorizontal: space.m,
    paddingVertical: 2,
    borderRadius: radius.pill,
    backgroundColor: colors.orange,
  },
  capitals: {textTransform: 'uppercase'},
})

const shops = ['FEED_ITEM', 'EXTERNAL_PRODUCT']

/** A product that somebody has seen on a picture or in a video, and the way to it. */
export function ProductTile({product, sessionActionView}: Props) {
  const {id, type = '', image, url, brand, brand_id, brand_name, user, coupon, coupon_count} = product
  const translate = useTranslate()
  const navigate = useNavigate()
  const push = usePush()
  const logo = brand?.logo || (brand_id && brand_name === user?.username ? user?.avatar : undefined)
  const badge = productBadge(product)

  const open = () => {
    if (type === 'ITEM') return navigate('ProductDetailsScreen', {productId: id})
    push('ExternalProductCartScreen', {
      selectedItem: {id, type, url: url ?? undefined, img: image},
      couponData: {coupon, coupon_count, brand_id: coupon?.brand_id},
      sessionActionView,
    })
  }
  return (
    <Touchable
      style={styles.tile}
      aria-label={[brand_name ?? translate('Item'), badge].filter(Boolean).join(', ')}
      onPress={type === 'ITEM' || shops.includes(type) ? open : undefined}
    >
      <Image source={image || imageConstants.noPicture} style={styles.picture} contentFit="cover" alt="" />
      {!!logo && <Avatar url={logo} place={30} style={styles.logo} />}
      {!!coupon && <CouponMark />}
      {!!badge && (
        <View style={styles.badge}>
          <Text type="tag" tone="ink" style={styles.capitals}>
            {badge}
          </Text>
        </View>
      )}
    </Touchable>
  )
}
