import type {ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useAppSize} from '@/ui/frame/useAppSize'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  row: {gap: space.gap, paddingHorizontal: space.page, paddingTop: space.s, paddingBottom: space.xl},
})

type Props = {
  /** Two fill the row; this is the first one's part of it. */
  first: number
  /** How many there are. */
  count: number
  children: (at: number, width: number) => ReactNode
}

/** Tiles side by side. More than two scroll. */
export function TileRow({first, count, children}: Props) {
  const width = useAppSize().width - 2 * space.page - space.gap
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {Array.from({length: count}, (_, at) => children(at, width * (at ? 1 - first : first)))}
    </ScrollView>
  )
}
