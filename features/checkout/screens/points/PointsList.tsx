import {StyleSheet, View} from 'react-native'

import type {PickUpPoint} from '@/api/records/checkout'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {openingHours} from '../../openingHours'

const styles = StyleSheet.create({list: {marginBottom: space.l}})
const useStyles = themed(theme => ({
  row: {gap: space.s, paddingVertical: 12, borderTopWidth: 1, borderTopColor: theme.borderBottomColor},
}))

/** The points that a search found; a press chooses one. */
export function PointsList({
  pointsList,
  onChoose,
}: {
  pointsList: PickUpPoint[]
  onChoose: (point: PickUpPoint) => void
}) {
  const themedStyles = useStyles()
  const translate = useTranslate()
  return (
    <View style={styles.list}>
      {pointsList.map(point => (
        <Touchable key={point.id} style={themedStyles.row} onPress={() => onChoose(point)}>
          <Text type="name">{point.address}</Text>
          <Text type="note" tone="secondary">
            {translate('Opening Hours: ')}
            {openingHours(point).join('\n')}
          </Text>
          {point.open_in_weekend && (
            <Text type="note" tone="secondary">
              {translate('Open in weekend')}
            </Text>
          )}
        </Touchable>
      ))}
    </View>
  )
}
