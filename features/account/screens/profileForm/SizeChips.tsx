import {ScrollView, StyleSheet, View} from 'react-native'

import type {Size} from '@/api/records/startup'
import type {Id} from '@/api/route'
import {Chip} from '@/ui/forms/Chip'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

type Props = {
  title: string
  options: Size[]
  /** Sizes of every kind. */
  chosen: Id[]
  onChoose: (id: Id) => void
}

const styles = StyleSheet.create({
  group: {gap: space.s, marginBottom: space.m},
  // The row scrolls to the edges of the page.
  row: {marginHorizontal: -space.page},
  chips: {gap: space.m, paddingHorizontal: space.page, paddingVertical: space.m},
})

/** The sizes of one kind, of which the profile has one. */
export function SizeChips({title, options, chosen, onChoose}: Props) {
  const translate = useTranslate()
  if (!options.length) return null
  return (
    <View style={styles.group} role="radiogroup" aria-label={translate(title)}>
      <Text type="heading">{translate(title)}</Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.chips}
      >
        {options.map(({id, value}) => (
          <Chip key={id} isRadio name={value} isChosen={chosen.includes(id)} onPress={() => onChoose(id)} />
        ))}
      </ScrollView>
    </View>
  )
}
