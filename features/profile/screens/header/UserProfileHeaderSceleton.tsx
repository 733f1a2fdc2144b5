import {View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Shimmer} from '@/ui/lists/Shimmer'
import {space, themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  header: {
    gap: space.l,
    paddingHorizontal: space.page,
    paddingVertical: space.l,
    backgroundColor: theme.homeGrayBackground,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: space.l},
  // As high as the names with the counters below.
  main: {minHeight: 84},
  lines: {gap: 6},
}))

/** Holds the place of a profile's head while it loads: the own one ends with a biography, others with buttons. */
export function UserProfileHeaderSceleton({isOwn}: {isOwn?: boolean}) {
  const styles = useStyles()
  const translate = useTranslate()
  return (
    <View style={styles.header} role="progressbar" aria-label={translate('Loading')}>
      <View style={[styles.row, styles.main]}>
        <Shimmer width={70} height={70} radius={35} />
        <View style={styles.lines}>
          <Shimmer width={70} height={15} />
          <Shimmer width={200} height={15} />
          <Shimmer width={120} height={15} />
        </View>
      </View>
      {isOwn ? (
        <Shimmer width="70%" height={12} />
      ) : (
        <View style={styles.row}>
          <Shimmer style={{flex: 1}} height={30} radius={15} />
          <Shimmer style={{flex: 1}} height={30} radius={15} />
        </View>
      )}
    </View>
  )
}
