import {Pressable, View} from 'react-native'

import {IconButton} from '@/ui/forms/IconButton'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {Overlay} from '@/ui/overlay/Overlay'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space, themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  layer: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.behindDialog},
  card: {
    width: '80%',
    minHeight: 150,
    alignItems: 'center',
    gap: space.l,
    paddingHorizontal: space.l,
    paddingBottom: space.xl,
    borderRadius: radius.card,
    cursor: 'auto',
    backgroundColor: theme.homeGrayBackground,
  },
  close: {alignSelf: 'flex-end', marginRight: -10},
  text: {textAlign: 'center'},
  button: {width: 200},
}))

/** What the cart has to say, with the way there. */
export function CartMessage({
  message,
  onClose,
  onGoToCart,
}: Record<'onClose' | 'onGoToCart', () => void> & {message: string}) {
  const styles = useStyles()
  const translate = useTranslate()
  return (
    <Overlay isModal onDismiss={onClose}>
      <Pressable style={styles.layer} accessible={false} focusable={false} onPress={onClose}>
        <Pressable style={styles.card} accessible={false} focusable={false}>
          <View style={styles.close}>
            <IconButton label="Close" onPress={onClose}>
              <CloseIcon size={20} />
            </IconButton>
          </View>
          <Text type="body" style={styles.text}>
            {message}
          </Text>
          <VeskButton title={translate('Go To Cart')} customStyles={styles.button} onPress={onGoToCart} />
        </Pressable>
      </Pressable>
    </Overlay>
  )
}
