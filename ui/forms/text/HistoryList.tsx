import {ScrollView} from 'react-native'

import {Text} from '@/ui/Text'
import {radius, shadow, size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const useStyles = themed(theme => ({
  list: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    zIndex: 1,
    maxHeight: 5 * size.touch,
    marginTop: space.m,
    borderRadius: radius.card,
    backgroundColor: theme.homeGrayBackground,
    boxShadow: shadow.floating,
  },
  row: {minHeight: size.touch, justifyContent: 'center', paddingHorizontal: space.l},
}))

type Props = {results: {phrase: string}[]; onChoose: (phrase: string) => void}

/** Earlier searches, below a search field. */
export function HistoryList({results, onChoose}: Props) {
  const styles = useStyles()
  return (
    <ScrollView style={styles.list} keyboardShouldPersistTaps="always">
      {results.map(({phrase}, index) => (
        <Touchable key={index} aria-label={phrase} style={styles.row} onPress={() => onChoose(phrase)}>
          <Text type="body" numberOfLines={1}>
            {phrase}
          </Text>
        </Touchable>
      ))}
    </ScrollView>
  )
}
