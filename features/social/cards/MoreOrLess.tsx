import {StyleSheet, View} from 'react-native'

import {IconButton} from '@/ui/forms/IconButton'
import {ThumbIcon} from '@/ui/icons/ThumbIcon'
import {colors} from '@/ui/theme/colors'
import {radius} from '@/ui/theme/themed'

type Props = {
  /** The name of what the picture shows. */
  of?: string
  chosen?: 'more' | 'less'
  onMore: () => void
  onLess: () => void
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    right: 6,
    bottom: 6,
    flexDirection: 'row',
    borderRadius: radius.pill,
    backgroundColor: colors.onPicture,
  },
  down: {transform: [{rotate: '180deg'}]},
})

/** On a picture: asks for more things like this, or for fewer. */
export const MoreOrLess = ({of, chosen, onMore, onLess}: Props) => (
  <View style={styles.row}>
    <IconButton label="Up" of={of} isOn={chosen === 'more'} onPress={onMore}>
      <ThumbIcon size={18} color={colors.white} filled={chosen === 'more'} />
    </IconButton>
    <IconButton label="Down" of={of} isOn={chosen === 'less'} style={styles.down} onPress={onLess}>
      <ThumbIcon size={18} color={colors.white} filled={chosen === 'less'} />
    </IconButton>
  </View>
)
