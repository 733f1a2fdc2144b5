import {Image} from 'expo-image'
import {StyleSheet, View} from 'react-native'

import type {UpcycleProduct} from '@/api/records/donations'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'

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
  button: {width: '100%', marginLeft: 0, marginTop: space.s},
  content: {height: 36},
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
        <VeskButton
          type="green"
          size="large"
          title={translate(verb)}
          customStyles={styles.button}
          customContentStyle={styles.content}
          onPress={onPress}
        />
      </View>
    </View>
  )
}
