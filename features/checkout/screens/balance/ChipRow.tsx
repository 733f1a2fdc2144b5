import {ScrollView, StyleSheet} from 'react-native'

import {Chip} from '@/ui/forms/Chip'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  strip: {flexGrow: 0, flexShrink: 0},
  row: {gap: space.m, paddingHorizontal: space.page, paddingVertical: space.l},
})

type Props = {names: string[]; chosen: string; onChoose: (name: string) => void}

/** Years or months, of which one is chosen. */
export const ChipRow = ({names, chosen, onChoose}: Props) => (
  <ScrollView
    horizontal
    role="radiogroup"
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.row}
  >
    {names.map(name => (
      <Chip key={name} isRadio name={name} isChosen={name === chosen} onPress={() => onChoose(name)} />
    ))}
  </ScrollView>
)
