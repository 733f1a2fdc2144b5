import {StyleSheet} from 'react-native'

import {VeskButton} from '@/ui/forms/VeskButton'
import {colors} from '@/ui/theme/colors'

const styles = StyleSheet.create({
  // Looks pressed until the answer is there.
  running: {opacity: 0.7},
  grey: {backgroundColor: '#9D9D9D'},
  onGrey: {color: colors.ink},
})

type Props = {title: string; isRunning?: boolean; isGrey?: boolean; disabled?: boolean; onPress: () => void}

/** The main button of a sign-in screen; in grey the way past it. */
export const AuthButton = ({title, isRunning, isGrey, disabled, onPress}: Props) => {
  return (
    <VeskButton
      title={title}
      disabled={disabled}
      fill
      customStyles={[isGrey && styles.grey, isRunning && styles.running]}
      customLabelStyles={isGrey && styles.onGrey}
      onPress={onPress}
    />
  )
}
