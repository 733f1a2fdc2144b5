import {StyleSheet, View} from 'react-native'

import type {Amount, Flag} from '@/api/records/common'
import type {ActionOrder} from '@/api/records/donations'
import type {Id} from '@/api/route'
import {useServer} from '@/api/useServer'
import {OrderFrame} from '@/features/orders/OrderFrame'
import {OrderHeader} from '@/features/orders/OrderHeader'
import {TileRows} from '@/features/wardrobe/TileRows'
import {useAppSelector} from '@/store'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {Logo} from '@/ui/images/Logo'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, share, size, space} from '@/ui/theme/themed'
import {CardButton} from './CardButton'
import {isFree, parcelHint, shopsIn} from './carrierTexts'
import {kinds, type Kind} from './kinds/kinds'

export type CarrierSelectProps = {
  carrierLogo?: string | null
  carrierName?: string
  carrierFreeShipping?: Flag
  carrierPointsCount?: number
  price?: Amount
  /** Without it the button is disabled. */
  handleBtnClick?: () => void
  /** A second logo, beside the button. */
  additionalLogo?: string | null
  status?: string
  items?: ActionOrder['items']
  /** The whole order, where the card tells of its parcel. */
  item?: ActionOrder
  /** The kind of order whose items can go as long as it waits for its payment. */
  kind?: Kind
  orderId?: Id
  showOrderHeader?: boolean
  isTakeBack?: boolean
  /** Hears of an item that the order has lost. */
  onItemRemoved?: (id: Id) => void
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12},
  photo: {width: 90, height: 90, borderRadius: radius.picture, backgroundColor: colors.picture},
  texts: {flex: 1, gap: space.m},
  head: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: space.m},
  name: {...share, textTransform: 'uppercase'},
  badge: {
    minHeight: size.badge,
    justifyContent: 'center',
    paddingHorizontal: space.m,
    borderRadius: radius.pill,
    backgroundColor: colors.deepGreen,
  },
  capitals: {textTransform: 'uppercase'},
  // On narrow phones the logo makes room for the whole label.
  action: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.m},
  button: {flexGrow: 1, flexShrink: 1, flexBasis: 150},
  small: {borderRadius: radius.field},
  items: {gap: space.m},
})

/** A carrier to choose, or the parcel of an order. */
export function CarrierSelect({kind, status, items = [], item, orderId, onItemRemoved, ...props}: CarrierSelectProps) {
  const {carrierLogo, carrierName, carrierFreeShipping, price, handleBtnClick, additionalLogo} = props
  const translate = useTranslate()
  const {send} = useServer()
  const region = useAppSelector(state => state.profileInfo.profile?.region?.name)
  // Clothes can also go to an upcycling partner without becoming a certain product.
  const photo = item?.profile_item?.image
  const isFreeOfCharge = isFree(price, carrierFreeShipping)
  const removal = kind && orderId ? kinds[kind].removeItems?.(orderId) : undefined
  const isOpen = !!removal && status === 'WAIT_FOR_PAY'

  const remove = async (id: Id) => {
    if (!removal) return
    const answer = await send('POST', removal, {body: {items: [id]}, blocks: true, success: true})
    if (answer.ok) onItemRemoved?.(id)
  }
  const entries = items.map(product => ({
    product,
    imageUrl: product.image || imageConstants.noPicture,
    productAddNew: true,
  }))

  return (
    <OrderFrame>
      {props.showOrderHeader && !!item && <OrderHeader item={item} />}
      <View style={styles.row}>
        {photo ? <Image source={photo} style={styles.photo} alt="" /> : <Logo url={carrierLogo} side={90} />}
        <View style={styles.texts}>
          <View style={styles.head}>
            <Text type="name" style={styles.name}>
              {carrierName}
            </Text>
            {(isFreeOfCharge || price !== undefined) && (
              <View style={styles.badge}>
                <Text type="tag" tone="white" style={styles.capitals}>
                  {isFreeOfCharge ? translate('Free') : `£ ${price}`}
                </Text>
              </View>
            )}
          </View>
          {!props.isTakeBack && (
            <Text type="note" tone="secondary">
              {props.carrierPointsCount} {translate(shopsIn(region))}
            </Text>
          )}
          <View style={styles.action}>
            {status !== 'DELIVERED' && (
              <View style={styles.button}>
                <CardButton
                  title={item?.parcel_type === 'qrcode' ? 'GET YOUR QR CODE' : 'GET YOUR SHIPPING LABEL'}
                  onPress={handleBtnClick}
                />
              </View>
            )}
            {!!additionalLogo && <Logo url={additionalLogo} side={36} style={styles.small} />}
          </View>
          <Text type="note" tone="secondary">
            {translate(parcelHint(carrierName, item?.shopTextDescription))}
          </Text>
        </View>
      </View>
      {!!entries.length && (
        <View style={styles.items}>
          <Text type="name">{translate('Selected Items')}</Text>
          <TileRows
            entries={entries}
            hideActionModalOnProduct
            isNewAddedProductsView={isOpen}
            handleNewAddedProductBtnClick={remove}
          />
        </View>
      )}
    </OrderFrame>
  )
}
