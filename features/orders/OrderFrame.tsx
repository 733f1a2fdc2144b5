import type {ReactNode} from 'react'
import {View} from 'react-native'

import {radius, space, themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  card: {gap: space.l, padding: space.l, borderRadius: radius.card, backgroundColor: theme.themeGrayBackgroundColor},
}))

/** The card of an order or swap in a list. */
export const OrderFrame = ({children}: {children: ReactNode}) => <View style={useStyles().card}>{children}</View>
