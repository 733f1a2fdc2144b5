import {StyleSheet} from 'react-native'

import {VeskButton} from '@/ui/forms/VeskButton'

const styles = StyleSheet.create({
  button: {width: '100%'},
  content: {height: 54},
  // Looks pressed until the answer is there.
  running: {opacity: 0.7},
})

/** The main button of a sign-in screen. */
export const AuthButton = ({title, isRunning, onPress}: {title: string; isRunning?: boolean; onPress: () => void}) => (
  <VeskButton
    title={title}
    type="green"
    radius={12}
    customStyles={[styles.button, isRunning && styles.running]}
    customContentStyle={styles.content}
    onPress={onPress}
  />
)
