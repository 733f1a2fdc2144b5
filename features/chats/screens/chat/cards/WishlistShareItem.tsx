import {StyleSheet, View} from 'react-native'

import type {SharedOf} from '@/api/records/chats'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'
import {CardHeader} from './CardHeader'

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: 2},
  picture: {width: 99, height: 99, backgroundColor: colors.picture},
  name: {padding: space.m},
})

export const WishlistShareItem = ({item}: {item: SharedOf<'WISHLIST'>}) => (
  <>
    <CardHeader member={item.user} />
    <View style={styles.grid}>
      {(item.items as {img?: string | null}[]).map(({img}, at) => (
        <Image key={at} style={styles.picture} source={img || imageConstants.noPicture} alt="" />
      ))}
    </View>
    <Text type="chip" tone="ink" style={styles.name} numberOfLines={1}>
      {item.collection_name}
    </Text>
  </>
)
