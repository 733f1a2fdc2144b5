import {View} from 'react-native'

import {CheckIcon} from '../icons/CheckIcon'
import {colors} from '../theme/colors'
import {themed} from '../theme/themed'

const useStyles = themed(theme => ({
  box: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    borderWidth: 2,
    borderColor: theme.hint,
  },
  on: {borderColor: colors.accent, backgroundColor: colors.accent},
}))

/** The mark of a row that can be ticked beside others. It only shows: the row around it is the control. */
export function Tick({isOn}: {isOn: boolean}) {
  const styles = useStyles()
  return <View style={[styles.box, isOn && styles.on]}>{isOn && <CheckIcon size={16} color={colors.white} />}</View>
}
