import type {ReactNode} from 'react'
import {Pressable, type StyleProp, type ViewStyle} from 'react-native'

import {AboveKeyboard} from '../frame/AboveKeyboard'
import {colors} from '../theme/colors'
import {radius, themed} from '../theme/themed'
import {Overlay} from './Overlay'

type Props = {
  'aria-label': string
  role?: 'dialog' | 'alertdialog'
  order?: number
  onDismiss: () => void
  /** A tap beside it changes nothing, since something is typed in it. */
  isForm?: boolean
  /** The card's. */
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

const useStyles = themed(theme => ({
  layer: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.behindDialog},
  card: {
    width: '80%',
    maxWidth: 420,
    borderRadius: radius.card,
    overflow: 'hidden',
    cursor: 'auto',
    backgroundColor: theme.homeGrayBackground,
  },
}))

/** A card in the middle of the screen, which waits for an answer. */
export function Dialog({role = 'dialog', order, onDismiss, isForm, style, children, ...named}: Props) {
  const styles = useStyles()
  return (
    <Overlay order={order} isModal onDismiss={onDismiss}>
      <AboveKeyboard>
        <Pressable style={styles.layer} accessible={false} tabIndex={-1} onPress={isForm ? undefined : onDismiss}>
          {/* Takes the taps between its controls, which else would dismiss it. */}
          <Pressable style={[styles.card, style]} accessible={false} tabIndex={-1} role={role} aria-modal {...named}>
            {children}
          </Pressable>
        </Pressable>
      </AboveKeyboard>
    </Overlay>
  )
}
