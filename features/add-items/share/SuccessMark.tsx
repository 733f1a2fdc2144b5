import {StyleSheet, View} from 'react-native'

import {CheckIcon} from '@/ui/icons/CheckIcon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.l,
    backgroundColor: colors.onPicture,
  },
  badge: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    backgroundColor: colors.accent,
  },
})

/** Lies over the page for a moment once the pictures are in the wardrobe. */
export const SuccessMark = () => (
  <View style={styles.layer} role="status">
    <View style={styles.badge}>
      <CheckIcon size={44} color={colors.white} />
    </View>
    <Text type="heading" tone="white">
      Success
    </Text>
  </View>
)
