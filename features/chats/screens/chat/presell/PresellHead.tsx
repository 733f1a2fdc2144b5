import {StyleSheet, View} from 'react-native'

import type {ChatThread} from '@/api/records/chats'
import {useAppSelector} from '@/store'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {itemState} from './itemState'

const styles = StyleSheet.create({
  block: {gap: space.m, paddingHorizontal: 40, paddingBottom: space.xl},
  title: {textAlign: 'center'},
  picture: {width: '100%', aspectRatio: 1, borderRadius: 10, backgroundColor: colors.picture},
  row: {flexDirection: 'row', gap: space.m},
  name: {flex: 1},
  old: {textDecorationLine: 'line-through'},
  button: {minHeight: 36},
})

/** The item on which two members try to agree. */
export function PresellHead({chat, onMakeOffer}: {chat: ChatThread; onMakeOffer: () => void}) {
  const translate = useTranslate()
  const navigate = useNavigate()
  const me = useAppSelector(state => state.auth.user?.username)
  const item = chat.item_data
  if (!item) return null
  const {id, name, img, price, presell_price, price_currency = '', order_number, is_deleted} = item
  const hasOrder = ['sold', 'bought', 'boughtElsewhere'].includes(itemState(chat, me))
  return (
    <View style={styles.block}>
      <Text type="bigName" style={styles.title}>
        {translate('Presell - Make An Offer')}
      </Text>
      <Touchable
        aria-label={name ?? translate('Item')}
        disabled={!!is_deleted}
        onPress={() => navigate('ProductDetailsScreen', {productId: id})}
      >
        <Image style={styles.picture} source={img || imageConstants.noPicture} alt="" />
      </Touchable>
      <View style={styles.row}>
        <Text type="name" style={styles.name} numberOfLines={2}>
          {name}
        </Text>
        {!!presell_price && <Text type="row">{`${price_currency}${presell_price}`}</Text>}
        {Number(price) > 0 && (
          <Text type="row" tone={presell_price ? 'secondary' : 'main'} style={!!presell_price && styles.old}>
            {`${price_currency}${price}`}
          </Text>
        )}
      </View>
      {hasOrder ? (
        <VeskButton
          title="Go To Order"
          size="XLarge"
          fill
          customContentStyle={styles.button}
          onPress={() => navigate('OrderDetailsScreen', {orderId: order_number!, orderType: 'resell'})}
        />
      ) : (
        <VeskButton
          title="Make An Offer"
          size="XLarge"
          fill
          customContentStyle={styles.button}
          disabled={!!is_deleted || !!order_number}
          onPress={onMakeOffer}
        />
      )}
    </View>
  )
}
