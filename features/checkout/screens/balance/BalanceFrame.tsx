import type {ReactNode} from 'react'
import {View} from 'react-native'

import {Screen} from '@/ui/frame/Screen'
import {Text} from '@/ui/Text'
import {radius, space, themed} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'

const useStyles = themed(theme => ({
  card: {gap: space.m, padding: space.l, borderRadius: radius.card, backgroundColor: theme.homeGrayBackground},
}))

/** A page about the balance: cards on a grey ground. */
export function BalanceFrame({title, onBack, children}: {title: string; onBack: () => void; children: ReactNode}) {
  const {themeGrayBackgroundColor} = useTheme()
  return (
    <Screen color={themeGrayBackgroundColor} menu title={title} onBack={onBack}>
      {children}
    </Screen>
  )
}

export function Card({title, children}: {title?: string; children: ReactNode}) {
  const styles = useStyles()
  return (
    <View style={styles.card}>
      {!!title && <Text type="heading">{title}</Text>}
      {children}
    </View>
  )
}
