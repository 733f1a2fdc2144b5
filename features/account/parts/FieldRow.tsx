import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {size, space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: space.m},
  // Beside the field, not beside what stands below it.
  label: {width: 82, minHeight: size.button, justifyContent: 'center'},
  field: {flex: 1},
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
