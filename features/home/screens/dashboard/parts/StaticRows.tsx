import {StyleSheet, View} from 'react-native'

import type {StaticEntry} from '@/api/records/blocks'
import {useBlockLink} from '@/features/blocks/useBlockLink'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {GradientButton} from './GradientButton'

type Props = {
  rows: StaticEntry[]
  /** Those of the buttons, from one corner to the other. */
  colors: readonly [string, string]
  onFollow?: (row: StaticEntry) => void
}

const styles = StyleSheet.create({
  rows: {gap: space.s, paddingHorizontal: space.l, paddingBottom: space.l},
  text: {textAlign: 'center'},
})

/** What a block says and offers below its items. */
export function StaticRows({rows, colors, onFollow}: Props) {
  const translate = useTranslate()
  const follow = useBlockLink()
  if (!rows.length) return null
  return (
    <View style={styles.rows}>
      {rows.map((row, at) =>
        row.type === 'DESCRIPTION' ? (
          <Text key={at} type="note" style={styles.text}>
            {row.text}
          </Text>
        ) : row.type === 'BUTTON' ? (
          <GradientButton
            key={at}
            title={translate(row.title)}
            colors={colors}
            onPress={() => {
              follow(row, 'button')
              onFollow?.(row)
            }}
          />
        ) : null,
      )}
    </View>
  )
}
