import {StyleSheet, View} from 'react-native'

import type {CartItem, CartParcel} from '@/api/records/checkout'
import {isAmount} from '@/features/orders/rules'
import {useAppSelector} from '@/store'
import {getFieldErrors} from '@/store/formErrors'
import {Button} from '@/ui/forms/Button'
import {TrashIcon} from '@/ui/icons/TrashIcon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {ParcelRow} from './ParcelRow'
import {QuantityForm} from './QuantityForm'

const styles = StyleSheet.create({
  more: {alignSelf: 'stretch', gap: space.m},
  fault: {padding: space.m, borderRadius: radius.field, backgroundColor: colors.refused},
  foot: {alignItems: 'flex-end', gap: space.s},
})

const Faults = ({id}: Pick<CartItem, 'id'>) => {
  const faults = useAppSelector(state => getFieldErrors(state, String(id)))
  return faults?.map(text => (
    <View key={text} style={styles.fault} role="alert">
      <Text type="note" tone="white">
        {text}
      </Text>
    </View>
  ))
}

type Props = {
  item: CartParcel
  quantityOf: (item: CartItem) => number
  onQuantity: (item: CartItem, by: 1 | -1) => void
  onRemove: (item: CartItem) => void
}

/** A seller's items in the cart, which can still be changed. */
export function SingleCheckoutProduct({item: parcel, quantityOf, onQuantity, onRemove}: Props) {
  const {sub_total, shipping} = parcel
  return (
    <ParcelRow
      item={parcel}
      renderActions={item => ({
        remove: <Button kind="quiet" title="Remove" icon={<TrashIcon size={16} />} onPress={() => onRemove(item)} />,
        more: (
          <View style={styles.more}>
            <Faults id={item.id} />
            {item.max_quantity === -1 && (
              <QuantityForm name={item.name} quantity={quantityOf(item)} onChange={by => onQuantity(item, by)} />
            )}
          </View>
        ),
      })}
    >
      <View style={styles.foot}>
        {isAmount(sub_total) && <Text type="name">{`Total: £${sub_total}`}</Text>}
        {isAmount(shipping) && <Text type="note" tone="secondary">{`Delivery From £${shipping}`}</Text>}
      </View>
    </ParcelRow>
  )
}
