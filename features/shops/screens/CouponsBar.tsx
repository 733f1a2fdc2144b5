import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

import type {CouponInfo} from '@/api/records/coupons'
import {IconButton} from '@/ui/forms/IconButton'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {TagIcon} from '@/ui/icons/TagIcon'
import {usePopTo} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', backgroundColor: colors.accent},
  text: {
    flex: 1,
    minHeight: size.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingLeft: space.page,
  },
})

/** Says that the brand has coupons, until it is closed. */
export function CouponsBar({coupons, url}: {coupons?: CouponInfo; url?: string}) {
  const popTo = usePopTo()
  const [isClosed, setIsClosed] = useState(false)
  const {coupon, coupon_count: count = 0} = coupons ?? {}
  if (!coupon || isClosed) return null
  return (
    <View style={styles.bar}>
      <Touchable
        style={styles.text}
        onPress={() => popTo('CouponsListScreen', {brands: coupon.brand_id, webViewUrl: url})}
      >
        <TagIcon size={20} color={colors.white} />
        <Text type="name" tone="white" numberOfLines={1} style={{flex: 1}}>
          {count > 1 ? `${count} Coupons Available` : coupon.short_description}
        </Text>
      </Touchable>
      <IconButton label="Close" onPress={() => setIsClosed(true)}>
        <CloseIcon size={18} color={colors.white} />
      </IconButton>
    </View>
  )
}
