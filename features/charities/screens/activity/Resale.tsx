import {StyleSheet, View} from 'react-native'

import type {DonationActivityItem} from '@/api/records/charities'
import {dateTime} from '@/lib/dates'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space, themed} from '@/ui/theme/themed'
import type {Kind} from '../../kinds'
import {localDay, priceOf} from './activityTexts'
import {Pictures} from './Pictures'
import {row} from './row'

const useStyles = themed(theme => ({
  state: {
    paddingHorizontal: space.m,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: theme.themeGraySecondFontColor,
    borderRadius: 10,
  },
}))
const styles = StyleSheet.create({
  entry: {gap: space.m},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.m},
  foot: {marginTop: 'auto'},
  capitals: {textTransform: 'uppercase'},
})

/** Something that is sold, or offered for swapping, for somebody. */
export function Resale({item, kind}: {item: DonationActivityItem; kind: Kind}) {
  const {state} = useStyles()
  const translate = useTranslate()
  const isCharity = kind === 'charity'
  const status = translate(item.order?.status === 'DELIVERED' ? 'Completed' : 'Reselling')
  const capitals = isCharity && styles.capitals
  return (
    <View style={styles.entry}>
      {isCharity && (
        <View style={styles.line}>
          <View style={state}>
            <Text type="tag" style={styles.capitals}>
              {status}
            </Text>
          </View>
          <Text type="note" tone="secondary">
            {dateTime(item.created_at)}
          </Text>
        </View>
      )}
      <View style={row.all}>
        <Pictures items={[{id: item.id, image: item.image}]} name={item.name} />
        <View style={row.texts}>
          <Text type="name" style={capitals} numberOfLines={2}>
            {item.name}
          </Text>
          <Text type="body" style={capitals}>
            {isCharity ? translate('Donation for: ') : 'Donation for: '}
            <Text type="name" style={capitals}>
              {item.charity?.username}
            </Text>
          </Text>
          <Text type="name" style={isCharity && row.price}>
            {priceOf(item)}
          </Text>
          {!isCharity && (
            <View style={[styles.line, styles.foot]}>
              <Text type="note" tone="secondary">
                {localDay(item.created_at)}
              </Text>
              <Text type="note">{status}</Text>
            </View>
          )}
        </View>
      </View>
    </View>
  )
}
