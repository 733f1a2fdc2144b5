import type {ComponentType} from 'react'
import {ActivityIndicator, StyleSheet} from 'react-native'

import {useTranslate} from '../i18n/useTranslate'
import type {IconProps} from '../icons/Icon'
import {colors} from '../theme/colors'
import {size} from '../theme/themed'
import {Touchable} from '../Touchable'

type Props = {
  /** What it does, in English: "Send". It is heard, not seen. */
  label: string
  icon: ComponentType<IconProps>
  disabled?: boolean
  /** Shows that something runs, in the icon's place. Presses don't count meanwhile. */
  isLoading: boolean
  onPress: () => void
}

const styles = StyleSheet.create({
  button: {
    width: size.touch,
    height: size.touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size.touch / 2,
    backgroundColor: colors.accent,
  },
})

/** Sends off what stands in the field beside it. */
export function SendButton({label, icon: Icon, disabled, isLoading, onPress}: Props) {
  const translate = useTranslate()
  return (
    <Touchable
      style={styles.button}
      aria-label={translate(label)}
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      onPress={onPress}
    >
      {isLoading ? <ActivityIndicator color={colors.white} /> : <Icon size={22} color={colors.white} />}
    </Touchable>
  )
}
