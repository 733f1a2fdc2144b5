import {StyleSheet, View} from 'react-native'

import type {PickUpPoint} from '@/api/records/checkout'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {openingHours} from './openingHours'

const styles = StyleSheet.create({
  card: {flexDirection: 'row', gap: 12, padding: space.l},
  number: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.accent,
  },
  texts: {flex: 1, gap: space.s},
  head: {flexDirection: 'row', alignItems: 'center', gap: space.m},
  address: {maxWidth: '90%'},
  button: {width: 80},
  content: {minHeight: 30},
})

type Props = {
  point: PickUpPoint
  /** Its place in the list, as its pin says it. */
  number: number
  onSelect?: () => void
}

/** What is known of a point on the map. */
export function PointCard({point, number, onSelect}: Props) {
  const translate = useTranslate()
  const {distance, distance_unit, description, name, address, opening_hours} = point
  return (
    <View style={styles.card}>
      <View style={styles.number}>
        <Text type="name" tone="white">
          {number}
        </Text>
      </View>
      <View style={styles.texts}>
        <View style={styles.head}>
          <View style={{flex: 1}}>
            {!!distance && (
              <Text type="tag" font="BodyNormal" tone="secondary">
                {`${distance} ${distance_unit ?? ''}`}
              </Text>
            )}
            {!!(description || name) && <Text type="row">{description || name}</Text>}
          </View>
          {onSelect && (
            <VeskButton
              title="Select"
              size="medium"
              customStyles={styles.button}
              customContentStyle={styles.content}
              onPress={onSelect}
            />
          )}
        </View>
        {!!address && (
          <Text type="note" tone="secondary" style={styles.address}>
            {address}
          </Text>
        )}
        {!!opening_hours && <Text type="row">{translate('Open until')}</Text>}
        {openingHours(point).map(line => (
          <Text key={line} type="tag" font="BodyNormal" tone="secondary">
            {line}
          </Text>
        ))}
      </View>
    </View>
  )
}
