import {View} from 'react-native'

import {colors} from '../theme/colors'
import {themed} from '../theme/themed'

const useStyles = themed(theme => ({
  ring: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    borderWidth: 2,
    borderColor: theme.hint,
  },
  chosen: {borderColor: colors.accent},
  dot: {width: 12, height: 12, borderRadius: 6, backgroundColor: colors.accent},
}))

/** The mark of a row from which one is chosen. It only shows: the row around it is the control. */
export function Radio({isChosen}: {isChosen: boolean}) {
  const styles = useStyles()
  return <View style={[styles.ring, isChosen && styles.chosen]}>{isChosen && <View style={styles.dot} />}</View>
}
