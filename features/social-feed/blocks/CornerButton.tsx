import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {IconButton} from '@/ui/forms/IconButton'
import {OnPicture} from '@/ui/images/OnPicture'

type Props = {label: string; isOn?: boolean; isAbove?: boolean; icon: ReactNode; onPress: () => void}

const styles = StyleSheet.create({corner: {position: 'absolute', right: 4, bottom: 4}, above: {bottom: 48}})

/** A button in the lower right corner of a picture, or above the one that stands there. */
export const CornerButton = ({isAbove, icon, ...button}: Props) => (
  <IconButton style={[styles.corner, isAbove && styles.above]} {...button}>
    <OnPicture>{icon}</OnPicture>
  </IconButton>
)
