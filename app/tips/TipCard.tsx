import type {ReactNode} from 'react'
import {View, type ViewStyle} from 'react-native'

import {IconButton} from '@/ui/forms/IconButton'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {radius, shadow, space, themed} from '@/ui/theme/themed'
import {useCloseTip} from './useCloseTip'

const useStyles = themed(theme => ({
  card: {
    width: '80%',
    alignItems: 'center',
    padding: space.xl,
    borderRadius: radius.sheet,
    backgroundColor: theme.themeMainBackgroundColor,
    borderWidth: theme.isDark ? 1 : 0,
    borderColor: theme.borderBottomColor,
    boxShadow: shadow.floating,
  },
  close: {position: 'absolute', zIndex: 1, top: space.s, right: space.s},
}))

type Props = {style?: ViewStyle; exitColor?: string; children: ReactNode}

/** The frame of a tip with its cross. */
export function TipCard({style, exitColor, children}: Props) {
  const styles = useStyles()
  const close = useCloseTip()
  return (
    <View style={[styles.card, style]}>
      <IconButton label="Close" style={styles.close} onPress={close}>
        <CloseIcon size={18} color={exitColor} />
      </IconButton>
      {children}
    </View>
  )
}
