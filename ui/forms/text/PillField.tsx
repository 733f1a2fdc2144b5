import type {ComponentProps} from 'react'
import {StyleSheet} from 'react-native'

import {size} from '@/ui/theme/themed'
import {TextCustomInput} from './TextCustomInput'

type Props = Omit<ComponentProps<typeof TextCustomInput>, 'theme' | 'customStyles' | 'customViewStyles'>

const styles = StyleSheet.create({field: {marginBottom: 0}, input: {height: size.touch, fontSize: 14}})

/** A round field for a search or a few words, with nothing but its placeholder to name it. */
export function PillField(props: Props) {
  return (
    <TextCustomInput {...props} theme="grey" ignoreLabel customViewStyles={styles.field} customStyles={styles.input} />
  )
}
