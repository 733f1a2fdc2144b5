import {View} from 'react-native'

import {madeFrom} from '@/api/moments'
import type {WishlistItem} from '@/api/records/wishlists'
import {IconButton} from '@/ui/forms/IconButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {PriceDropIcon} from '@/ui/icons/PriceDropIcon'
import {StarIcon} from '@/ui/icons/StarIcon'
import {Avatar} from '@/ui/images/Avatar'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {useMarked} from '../../marks'
import {priceLine} from '../../rows/priceLine'
import {marksOf, type Viewer} from './entries'

type Props = {
  entry: WishlistItem
  viewer: Viewer
  /** The viewer wants to see into which wishlists the thing goes, or its price alert. */
  onMark: (entry: WishlistItem, sheet: 'wishlist' | 'alert') => void
}

const useStyles = themed(() => ({
  cell: {flex: 1, marginHorizontal: space.gap / 2, marginBottom: space.l},
  picture: {width: '100%', height: 200, borderRadius: radius.card, backgroundColor: colors.picture},
  texts: {paddingTop: space.m},
  star: {position: 'absolute', top: 0, left: 0},
  alert: {position: 'absolute', top: 0, right: 0},
  member: {position: 'absolute', top: 200 - 25 - space.m, left: space.m},
}))

/** Opens what is wished for; nothing where no page of it is known. */
const useOpen = ({target}: WishlistItem) => {
  const navigate = useNavigate()
  const {id, type, url, name, image, price, sale_price, price_currency} = target
  if (type === 'ITEM') return () => navigate('ProductDetailsScreen', {productId: id})
  if (!url || (type !== 'FEED_ITEM' && type !== 'EXTERNAL_PRODUCT')) return undefined
  const selectedItem = {
    url,
    id,
    type,
    name,
    img: image,
    price,
    sale_price: sale_price ?? undefined,
    currency: price_currency,
  }
  return () => navigate('ExternalProductCartScreen', {selectedItem, sessionActionView: 'WISHLIST'})
}

/** Something in a wishlist, with who added it. */
export function WishlistEntry({entry: given, viewer, onMark}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  const open = useOpen(given)
  // The wishlist takes a moment to load again after a change.
  const product = madeFrom(given, ({target, price_alert_data}) => ({...target, price_alert_data}))
  const {price_alert_data} = useMarked(product)
  const entry = {...given, price_alert_data}
  const {star, alert} = marksOf(entry, viewer)
  const {target, created_by} = entry
  const {price} = priceLine(target)
  return (
    <View style={styles.cell}>
      <Touchable aria-label={[target.name || translate('Item'), price].filter(Boolean).join(', ')} onPress={open}>
        <Image
          style={styles.picture}
          source={target.image || imageConstants.noPicture}
          recyclingKey={String(entry.id)}
          priority="high"
          contentFit="cover"
          alt=""
        />
        <View style={styles.texts}>
          <Text type="name" numberOfLines={1}>
            {target.name}
          </Text>
          <Text type="note">{price}</Text>
        </View>
      </Touchable>
      {!!created_by?.username && (
        <View style={styles.member} pointerEvents="none">
          <Avatar url={created_by.avatar} place={25} />
        </View>
      )}
      {star !== undefined && (
        <IconButton
          label="Wishlist"
          of={target.name}
          isOn={star}
          style={styles.star}
          onPress={() => onMark(entry, 'wishlist')}
        >
          <StarIcon size={22} color={colors.orange} filled={star} />
        </IconButton>
      )}
      {alert !== undefined && (
        <IconButton
          label="Price Alert"
          of={target.name}
          isOn={alert}
          style={styles.alert}
          onPress={() => onMark(entry, 'alert')}
        >
          <PriceDropIcon size={22} color={colors.accent} filled={alert} />
        </IconButton>
      )}
    </View>
  )
}
