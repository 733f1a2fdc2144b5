import type {ReactNode} from 'react'
import {View, type StyleProp, type ViewStyle} from 'react-native'

import {colors} from '@/ui/theme/colors'
import {radius, space, themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  card: {
    marginHorizontal: space.page,
    marginBottom: space.xl,
    borderRadius: radius.sheet,
    backgroundColor: theme.isDark ? '#3D3D3D' : colors.white,
    boxShadow: '0 2px 12px rgba(0,0,0,0.1)',
  },
}))

/** The ground of a block. */
export function BlockCard({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) {
  return <View style={[useStyles().card, style]}>{children}</View>
}
