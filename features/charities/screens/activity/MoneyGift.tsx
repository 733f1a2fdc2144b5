import {StyleSheet, View} from 'react-native'

import type {DonationActivityItem} from '@/api/records/charities'
import {dateTime} from '@/lib/dates'
import {Card} from '@/ui/Card'
import {Logo} from '@/ui/images/Logo'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {giftText} from './activityTexts'

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  texts: {flex: 1, gap: space.s},
  amount: {
    minWidth: 60,
    padding: space.m,
    alignItems: 'center',
    borderRadius: radius.picture,
    backgroundColor: colors.accent,
  },
})

/** A small amount of money that was given. */
export function MoneyGift({item}: {item: DonationActivityItem}) {
  const receiver = item.charity ?? item.school
  return (
    <Card style={styles.card}>
      <Logo url={receiver?.logo} side={60} />
      <View style={styles.texts}>
        <Text type="name">{receiver?.company_name}</Text>
        <Text type="note" tone="secondary">
          {dateTime(item.created_at).slice(0, 10)}
        </Text>
      </View>
      <View style={styles.amount}>
        <Text type="heading" tone="white">
          {giftText(item.value)}
        </Text>
      </View>
    </Card>
  )
}
