import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {VeskButton} from '@/ui/forms/VeskButton'

type Props = {
  title: string
  /** Without it the button is disabled. */
  onPress?: () => void
  /** For cards with room for a larger label. */
  isLarge?: boolean
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  content: {minHeight: 36},
})

/** What a card of a partner, a carrier or an order offers. */
export function CardButton({title, onPress, isLarge, style}: Props) {
  return (
    <VeskButton
      size={isLarge ? 'large' : 'medium'}
      title={title}
      fill
      customStyles={style}
      customContentStyle={styles.content}
      disabled={!onPress}
      onPress={onPress}
    />
  )
}
