import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import type {CartItem, CartParcel} from '@/api/records/checkout'
import {ProductOnList} from '@/features/orders/ProductOnList'
import {isHouseAccount} from '@/features/orders/rules'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {radius, size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({
  parcel: {gap: space.m},
  seller: {minHeight: size.touch, justifyContent: 'center'},
})

/** What the line of an item says as its price. */
const priceOf = ({quantity, sum_price, price}: CartItem) =>
  quantity && sum_price ? Number(sum_price).toFixed(2) : price || undefined

type Props = {
  item: CartParcel
  /** What one can do with an item; without it the row only shows. */
  renderActions?: (item: CartItem) => {remove: ReactNode; more: ReactNode}
  children?: ReactNode
}

/** What one seller sends. */
export function ParcelRow({item: parcel, renderActions, children}: Props) {
  const translate = useTranslate()
  const navigate = useNavigate()
  const {width} = useAppSize()
  const username = parcel.user?.username
  const openSeller = () => username && navigate('UserProfileScreen', {username})
  return (
    <View style={styles.parcel}>
      {!!username && (
        <Touchable style={styles.seller} onPress={isHouseAccount({seller: {username}}) ? undefined : openSeller}>
          <Text type="body">
            {translate('Parcel from ')}
            <Text type="name">{`@${username}`}</Text>
          </Text>
        </Touchable>
      )}
      {parcel.items?.map(item => {
        const actions = renderActions?.(item)
        return (
          <ProductOnList
            key={item.id}
            productId={item.id}
            img={item.image}
            name={item.name}
            quantity={actions ? undefined : item.quantity}
            price={priceOf(item)}
            currency="GBP"
            isLow
            isResellForCharity={!!item.charity}
            isResellForSchool={!!item.school}
            pictureStyle={{width: width / 3, aspectRatio: 1, borderRadius: radius.field}}
            buttonElement={actions?.remove}
            bottomSenderContent={actions?.more}
          />
        )
      })}
      {children}
    </View>
  )
}
