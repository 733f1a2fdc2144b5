import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {IconButton} from '@/ui/forms/IconButton'
import {CONTROL_BUTTON_SIZE, controlGround} from './cameraKit'

type Props = {label: string; isOn?: boolean; onPress: () => void; children: ReactNode}

const styles = StyleSheet.create({
  button: {
    width: CONTROL_BUTTON_SIZE,
    height: CONTROL_BUTTON_SIZE,
    paddingHorizontal: 0,
    borderRadius: CONTROL_BUTTON_SIZE / 2,
    backgroundColor: controlGround,
  },
})

/** A control that lies on what the camera sees. */
export const RoundButton = (props: Props) => <IconButton style={styles.button} {...props} />
