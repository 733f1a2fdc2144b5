import {StyleSheet, View} from 'react-native'

import {PersonIcon} from '@/ui/icons/PersonIcon'
import {colors} from '@/ui/theme/colors'
import {avatarSize} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  badge: {
    width: avatarSize.chat,
    height: avatarSize.chat,
    borderRadius: avatarSize.chat / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#85C9A4',
  },
})

/** The support team's picture. */
export const SupportBadge = () => (
  <View style={styles.badge}>
    <PersonIcon size={20} color={colors.white} />
  </View>
)
