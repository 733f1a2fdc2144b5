import {StyleSheet, Text} from 'react-native'

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    zIndex: 13,
    left: 0,
    bottom: 0,
    width: 44,
    height: 44,
    paddingTop: 24,
    fontSize: 14,
    lineHeight: 20,
    letterSpacing: 2,
    textAlign: 'center',
    textShadowColor: 'rgba(0,0,0,0.6)',
    textShadowRadius: 2,
  },
})

/** Opens the menu of a tile. A text that can be pressed, because one view less for each tile counts in a long grid. */
export const MenuDots = ({color, label, onPress}: {color: string; label: string; onPress: () => void}) => (
  <Text style={[styles.dots, {color}]} role="button" aria-label={label} onPress={onPress}>
    •••
  </Text>
)
