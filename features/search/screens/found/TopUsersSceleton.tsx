import {StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Shimmer} from '@/ui/lists/Shimmer'
import {radius} from '@/ui/theme/themed'

const styles = StyleSheet.create({cards: {gap: 15}})

/** The cards of found people, while they load. */
export function TopUsersSceleton({oneRow}: {oneRow?: boolean}) {
  const translate = useTranslate()
  return (
    <View style={styles.cards} role="progressbar" aria-label={translate('Loading')}>
      {Array.from({length: oneRow ? 1 : 3}, (_, at) => (
        <Shimmer key={at} height={144} radius={radius.sheet} />
      ))}
    </View>
  )
}
