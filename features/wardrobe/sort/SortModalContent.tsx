import {StyleSheet, View} from 'react-native'

import {RadioRow} from '@/ui/forms/RadioRow'
import type {Translated} from '@/ui/i18n/translate'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {capitalised} from '@/lib/capitalised'
import type {WardrobeSortMode} from './sortModes'

type Props = {
  sortOptions: readonly WardrobeSortMode[]
  currentSort: string
  onSort: (mode: WardrobeSortMode) => void
  modalTitle: Translated
}

const styles = StyleSheet.create({
  list: {paddingHorizontal: space.l, paddingVertical: space.m},
  title: {paddingVertical: space.m, textAlign: 'center'},
})

/** The orders of a wardrobe, to choose one; stands in an `ActionsModal`. */
export function SortModalContent({sortOptions, currentSort, onSort, modalTitle}: Props) {
  const translate = useTranslate()
  return (
    <View style={styles.list} role="radiogroup" aria-label={modalTitle}>
      <Text type="heading" style={styles.title}>
        {modalTitle}
      </Text>
      {sortOptions.map(mode => (
        <RadioRow
          key={mode}
          name={capitalised(translate(mode))}
          isChosen={mode === currentSort}
          onPress={() => onSort(mode)}
        />
      ))}
    </View>
  )
}
