import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {letterScale, size, space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', columnGap: space.m},
  // Beside the field, not beside what stands below it.
  label: {width: 82 * letterScale, minHeight: size.button, justifyContent: 'center'},
  // Below a name in large letters.
  field: {flex: 1, minWidth: 180},
})

/** A field with its name before it. */
export function FieldRow({label, children}: {label: string; children: ReactNode}) {
  const translate = useTranslate()
  return (
    <View style={styles.row}>
      <View style={styles.label} aria-hidden>
        <Text type="name">{translate(label)}</Text>
      </View>
      <View style={styles.field}>{children}</View>
    </View>
  )
}
