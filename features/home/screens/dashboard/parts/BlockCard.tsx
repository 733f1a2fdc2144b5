import type {ReactNode} from 'react'
import {View, type StyleProp, type ViewStyle} from 'react-native'

import {radius, shadow, space, themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  card: {
    marginHorizontal: space.page,
    marginBottom: space.xl,
    borderRadius: radius.sheet,
    backgroundColor: theme.homeCardBackground,
    boxShadow: shadow.card,
  },
}))

/** The ground of a block. */
export function BlockCard({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) {
  return <View style={[useStyles().card, style]}>{children}</View>
}
