import {StyleSheet, View} from 'react-native'

import {IconButton} from '@/ui/forms/IconButton'
import {VeskButton} from '@/ui/forms/VeskButton'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {Dialog} from '@/ui/overlay/Dialog'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  card: {
    minHeight: 150,
    alignItems: 'center',
    gap: space.l,
    paddingHorizontal: space.l,
    paddingBottom: space.xl,
  },
  close: {alignSelf: 'flex-end', marginRight: -10},
  text: {textAlign: 'center'},
  button: {width: 200},
})

/** What the cart has to say, with the way there. */
export function CartMessage({
  message,
  onClose,
  onGoToCart,
}: Record<'onClose' | 'onGoToCart', () => void> & {message: string}) {
  return (
    <Dialog aria-label={message} onDismiss={onClose} style={styles.card}>
      <View style={styles.close}>
        <IconButton label="Close" onPress={onClose}>
          <CloseIcon size={20} />
        </IconButton>
      </View>
      <Text type="body" style={styles.text}>
        {message}
      </Text>
      <VeskButton title="Go To Cart" customStyles={styles.button} onPress={onGoToCart} />
    </Dialog>
  )
}
