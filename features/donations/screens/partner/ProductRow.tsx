import {StyleSheet, View} from 'react-native'

import type {UpcycleProduct} from '@/api/records/donations'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {Image} from '@/ui/images/Image'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {CardButton} from '../../CardButton'

type Props = {
  product: UpcycleProduct
  /** Counted from 1. */
  position: number
  isShippedFree: boolean
  verb: 'BUY' | 'SELECT'
  onPress: () => void
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12},
  picture: {borderRadius: radius.picture, backgroundColor: colors.picture},
  texts: {flex: 1, gap: space.s},
  button: {marginTop: space.s},
})

/** Something that a partner makes of old clothes. */
export function ProductRow({product, position, isShippedFree, verb, onPress}: Props) {
  const {title, image, price, currency} = product
  const translate = useTranslate()
  const side = useAppSize().width / 3
  return (
    <View style={styles.row}>
      <Image source={image} style={[styles.picture, {width: side, height: side}]} alt="" />
      <View style={styles.texts}>
        <Text type="note" tone="secondary">
          {position}#
        </Text>
        <Text type="name">{title}</Text>
        <Text type="body" tone="success">
          {translate('In Stock')}
        </Text>
        <Text type="name">
          {currency === 'USD' ? '$' : '£'}
          {price}
        </Text>
        {isShippedFree && (
          <Text type="note" tone="secondary">
            Free shipping
          </Text>
        )}
        <CardButton isLarge title={verb} style={styles.button} onPress={onPress} />
      </View>
    </View>
  )
}
