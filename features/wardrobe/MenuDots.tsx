import {StyleSheet, Text} from 'react-native'

import {colors} from '@/ui/theme/colors'
import {size} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  touch: {
    position: 'absolute',
    zIndex: 13,
    left: 0,
    bottom: 0,
    width: size.touch,
    height: size.touch,
    paddingTop: 21,
    paddingLeft: 5,
  },
  dots: {
    paddingHorizontal: 5,
    borderRadius: 9,
    fontSize: 10,
    lineHeight: 18,
    backgroundColor: colors.onPicture,
  },
})

/** Opens the menu of a tile. A text that can be pressed, because one view less for each tile counts in a long grid. */
export const MenuDots = ({color, label, onPress}: {color: string; label: string; onPress: () => void}) => (
  <Text style={styles.touch} role="button" aria-label={label} onPress={onPress}>
    <Text style={[styles.dots, {color}]}>•••</Text>
  </Text>
)
