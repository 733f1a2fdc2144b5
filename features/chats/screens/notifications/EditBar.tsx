import {View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {count: number; disabled: boolean; onRead: () => void; onReadAll: () => void; onRemove: () => void}

const useStyles = themed(theme => ({
  bar: {
    minHeight: 60,
    flexDirection: 'row',
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: colors.accent,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: theme.themeMainBackgroundColor,
  },
  button: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  title: {fontSize: 13, textAlign: 'center'},
}))

/** What can be done with several notifications at once. */
export function EditBar({count, disabled, onRead, onReadAll, onRemove}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  const button = (title: string, onPress: () => void, isOff: boolean) => (
    <Touchable style={styles.button} disabled={disabled || isOff} onPress={onPress}>
      <Text type="row" style={styles.title}>
        {title}
      </Text>
    </Touchable>
  )
  return (
    <View style={styles.bar}>
      {button(`${translate('Mark as read ')}(${count})`, onRead, !count)}
      {button(translate('Read All'), onReadAll, false)}
      {button(`${translate('Remove ')}(${count})`, onRemove, !count)}
    </View>
  )
}
