import {StyleSheet, View} from 'react-native'

import {CheckIcon} from '../icons/CheckIcon'
import {colors} from '../theme/colors'

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  check: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.accent,
  },
})

/** Lies over a picture that has been chosen among others. */
export const ChosenCover = () => (
  <View style={styles.cover}>
    <View style={styles.check}>
      <CheckIcon size={24} color={colors.white} />
    </View>
  </View>
)
