import {StyleSheet, View} from 'react-native'

import type {SharedProduct} from '@/api/records/chats'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'
import {CardHeader} from './CardHeader'
import {shownPrices} from './shownPrices'

const styles = StyleSheet.create({
  address: {paddingHorizontal: 15, paddingVertical: 7},
  picture: {width: '100%', height: 200, backgroundColor: colors.picture},
  facts: {flexDirection: 'row', flexWrap: 'wrap', gap: space.m, padding: space.m},
  old: {textDecorationLine: 'line-through'},
  reduced: {color: '#D70000'},
  size: {marginLeft: 'auto'},
})

/** A product, an item, an outfit or a post of the editors. */
export function ProductShareItem({item, withPrice}: {item: SharedProduct; withPrice: boolean}) {
  const translate = useTranslate()
  const {type, url, img, static_data, owner, user, features} = item
  if (type === 'EXTERNAL_PRODUCT')
    return (
      <Text type="body" tone="ink" style={styles.address}>
        {url}
      </Text>
    )
  const isPost = type === 'ADMIN_POST'
  const prices = withPrice ? shownPrices(item) : []
  const size = withPrice ? features?.size?.value : undefined
  return (
    <>
      <CardHeader member={(isPost && user) || owner} />
      <Image
        style={styles.picture}
        source={(isPost ? static_data?.img : img) || imageConstants.noPicture}
        contentFit="cover"
        alt=""
      />
      {(!!prices.length || !!size) && (
        <View style={styles.facts}>
          {prices.map(({text, isOld, isReduced}) => (
            <Text key={text} type="chip" tone="ink" style={[isOld && styles.old, isReduced && styles.reduced]}>
              {text}
            </Text>
          ))}
          {!!size && (
            <Text type="chip" tone="ink" style={styles.size}>
              {`${translate('Size:')} ${size}`}
            </Text>
          )}
        </View>
      )}
    </>
  )
}
