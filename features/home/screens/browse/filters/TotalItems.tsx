import {StyleSheet, View} from 'react-native'

import {inWords} from '@/lib/inWords'
import {Chip} from '@/ui/forms/Chip'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {chipsOf, type BrowseFilter, type FilterChip} from './browseFilters'

type Props = {filters: BrowseFilter[]; onRemove: (chip: FilterChip) => void}

const styles = StyleSheet.create({
  group: {gap: space.m, marginTop: space.xl},
  chips: {flexDirection: 'row', flexWrap: 'wrap', columnGap: space.m, rowGap: space.l},
})

/** Everything that is chosen; a tap takes it back. */
export function TotalItems({filters, onRemove}: Props) {
  const translate = useTranslate()
  const chips = chipsOf(filters)
  if (!chips.length) return null
  return (
    <View style={styles.group}>
      <Text type="heading">{translate('Selected Filters')}</Text>
      <View style={styles.chips}>
        {chips.map(chip => (
          <Chip
            key={`${chip.filter.id} ${chip.label}`}
            name={`${chip.filter.displayName}:  ${inWords(chip.label)}`}
            icon={<CloseIcon size={12} />}
            onPress={() => onRemove(chip)}
          />
        ))}
      </View>
    </View>
  )
}
