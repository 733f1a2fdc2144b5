import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import type {Coupon} from '@/api/records/coupons'
import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Logo} from '@/ui/images/Logo'
import {Shimmer} from '@/ui/lists/Shimmer'
import {Card} from '@/ui/Card'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {formatDate} from './expiry'

const styles = StyleSheet.create({
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.accent,
    borderRadius: radius.field,
  },
  used: {opacity: 0.5},
  head: {flexDirection: 'row', gap: 12},
  texts: {flex: 1, gap: space.s},
  foot: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  skeleton: {gap: 12},
})

/** Cards that are on their way. */
export const CouponSkeleton = ({numRows = 1}: {numRows?: number}) => (
  <View style={styles.skeleton}>
    {Array.from({length: numRows}, (_, at) => (
      <Shimmer key={at} height={120} radius={radius.card} />
    ))}
  </View>
)

type Props = {
  coupon: Coupon
  /** Of the code, where that one ends sooner. */
  expiresAt?: string | null
  /** It was used, or put aside. */
  isUsed?: boolean
  /** The discount code, once the member has it. */
  code?: string
  onCopy?: () => void
  /** Leads to where it is used, if it leads anywhere. */
  onPress?: () => void
  /** What else can be done with it. */
  action: ReactNode
}

/** A brand's coupon, or a member's code for it. */
export function SingleCoupon({coupon, expiresAt, isUsed, code, onCopy, onPress, action}: Props) {
  const translate = useTranslate()
  const {name, short_description, thumbnail} = coupon
  const end = formatDate(expiresAt)
  return (
    <Card style={isUsed && styles.used}>
      <Touchable style={styles.head} onPress={onPress}>
        <Logo url={thumbnail} side={code ? 80 : 92} />
        <View style={styles.texts}>
          <Text type="name">{name}</Text>
          <Text type="body" tone="secondary" numberOfLines={3}>
            {short_description}
          </Text>
        </View>
      </Touchable>
      {!!code && (
        <View style={styles.code}>
          <Text type="name">{code}</Text>
          <Button title="copy" kind="smallSecond" onPress={() => onCopy?.()} />
        </View>
      )}
      <View style={styles.foot}>
        <Text type="note" tone="secondary">
          {!!end && `${translate('Expires')} ${end}`}
        </Text>
        {action}
      </View>
    </Card>
  )
}
