import {StyleSheet, View} from 'react-native'

import type {DonationActivityItem} from '@/api/records/charities'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {useNavigate} from '@/ui/navigate'
import {colors} from '@/ui/theme/colors'
import {radius} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {
  items?: DonationActivityItem['items']
  /** Of a single item. */
  name?: string
}

const styles = StyleSheet.create({
  square: {
    width: '33%',
    aspectRatio: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'flex-start',
    overflow: 'hidden',
    borderRadius: radius.picture,
    backgroundColor: colors.picture,
  },
  whole: {width: '100%', height: '100%'},
  quarter: {width: '50%', height: '50%'},
})

/** The first items of a gift in one square. Each leads to its page. */
export function Pictures({items = [], name}: Props) {
  const translate = useTranslate()
  const navigate = useNavigate()
  const part = items.length > 1 ? styles.quarter : styles.whole
  return (
    <View style={styles.square}>
      {!items.length && <Image source={imageConstants.noPicture} style={styles.whole} contentFit="cover" alt="" />}
      {items.slice(0, 4).map(({id, image}, at) => (
        <Touchable
          key={id}
          aria-label={name ?? `${translate('Item')} ${at + 1}`}
          style={part}
          onPress={() => navigate('ProductDetailsScreen', {productId: id})}
        >
          <Image source={image || imageConstants.noPicture} style={styles.whole} contentFit="cover" alt="" />
        </Touchable>
      ))}
    </View>
  )
}
