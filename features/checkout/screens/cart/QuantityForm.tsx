import {StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {MinusIcon} from '@/ui/icons/MinusIcon'
import {PlusIcon} from '@/ui/icons/PlusIcon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const side = 30
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  button: {width: side, height: side, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.accent},
  left: {borderTopLeftRadius: radius.field, borderBottomLeftRadius: radius.field},
  right: {borderTopRightRadius: radius.field, borderBottomRightRadius: radius.field},
})
const useStyles = themed(theme => ({
  value: {
    minWidth: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.borderBottomColor,
    backgroundColor: colors.white,
  },
}))

type Props = {quantity: number; onChange: (by: 1 | -1) => void; name?: string}

/** How many of an item are bought. */
export function QuantityForm({quantity, onChange, name = ''}: Props) {
  const themedStyles = useStyles()
  const translate = useTranslate()
  const step = (by: 1 | -1) => (
    <Touchable
      aria-label={`${translate(by > 0 ? 'One more' : 'One less')} ${name}`}
      hitSlop={7}
      style={[styles.button, by > 0 ? styles.right : styles.left]}
      onPress={() => onChange(by)}
    >
      {by > 0 ? <PlusIcon size={16} color={colors.white} /> : <MinusIcon size={16} color={colors.white} />}
    </Touchable>
  )
  return (
    <View style={styles.row}>
      {step(-1)}
      <View style={themedStyles.value} accessibilityLiveRegion="polite">
        <Text type="name" tone="ink">
          {quantity}
        </Text>
      </View>
      {step(1)}
    </View>
  )
}
