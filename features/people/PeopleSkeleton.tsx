import {StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Shimmer} from '@/ui/lists/Shimmer'
import {avatarSize, space} from '@/ui/theme/themed'

type Props = {
  /** Fills the screen, for a list that has nothing yet. */
  initial?: boolean
  /** What stands at the end of each row. */
  right?: {width: number; height: number}
}

const button = {width: 85, height: 25}
const styles = StyleSheet.create({
  rows: {gap: space.gap, paddingVertical: space.m},
  row: {flexDirection: 'row', alignItems: 'center', gap: space.gap},
  right: {marginLeft: 'auto'},
})

/** Members in a list, while they load. */
export function PeopleSkeleton({initial, right = button}: Props) {
  const translate = useTranslate()
  return (
    <View style={styles.rows} role="progressbar" aria-label={translate('Loading')}>
      {Array.from({length: initial ? 14 : 4}, (_, at) => (
        <View key={at} style={styles.row}>
          <Shimmer width={avatarSize.row} height={avatarSize.row} radius={avatarSize.row / 2} />
          <Shimmer width={100} height={15} />
          <Shimmer {...right} style={styles.right} />
        </View>
      ))}
    </View>
  )
}
