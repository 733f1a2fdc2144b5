import {ScrollView, StyleSheet} from 'react-native'

import {Chip} from '@/ui/forms/Chip'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {space} from '@/ui/theme/themed'
import {chipsOf, noFilters, without} from './shoppingFilters'
import type {Filters} from './useFilters'

const styles = StyleSheet.create({
  row: {gap: space.m, paddingHorizontal: space.page, paddingVertical: space.m},
})

/** What narrows a feed; a tap takes one of them away, or all. */
export function ChosenFilters({filters: {place, applied, apply}}: {filters: Filters}) {
  const translate = useTranslate()
  const chips = chipsOf(applied)
  if (!chips.length) return null
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {chips.map(chip => (
        <Chip
          key={`${chip.name} ${chip.at}`}
          name={chip.label}
          aria-label={`${translate('Remove')}, ${chip.label}`}
          icon={<CloseIcon size={12} />}
          onPress={() => apply(() => without(applied, chip))}
        />
      ))}
      {chips.length > 1 && <Chip title="Reset all" onPress={() => apply(() => noFilters[place])} />}
    </ScrollView>
  )
}
