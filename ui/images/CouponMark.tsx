import {StyleSheet, View} from 'react-native'

import {TagIcon} from '../icons/TagIcon'
import {colors} from '../theme/colors'
import {radius, space} from '../theme/themed'

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    right: 5,
    bottom: 5,
    padding: space.s,
    borderRadius: radius.pill,
    backgroundColor: 'rgba(255,255,255,0.8)',
  },
})

/** In the corner of a product's picture: there is a coupon for it. */
export const CouponMark = () => (
  <View style={styles.mark}>
    <TagIcon size={13} color={colors.ink} />
  </View>
)
