import {StyleSheet, View} from 'react-native'

import {IconButton} from '@/ui/forms/IconButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {MinusIcon} from '@/ui/icons/MinusIcon'
import {PlusIcon} from '@/ui/icons/PlusIcon'
import {Text} from '@/ui/Text'
import {radius, size, space, themed} from '@/ui/theme/themed'

type Props = {count: number; maxCount: number; handleChangeCount: (count: number) => void}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: space.s},
  label: {flex: 1},
})
const useStyles = themed(theme => ({
  count: {
    minWidth: size.touch,
    height: size.touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.field,
    borderColor: theme.borderBottomColor,
  },
}))

/** How many packages are sent. */
export function StickerCount({count, maxCount, handleChangeCount}: Props) {
  const themedStyles = useStyles()
  const translate = useTranslate()
  return (
    <View style={styles.row}>
      <Text type="name" style={styles.label}>
        {translate('Number of packages')}
      </Text>
      <IconButton label="One less" disabled={count <= 1} onPress={() => handleChangeCount(count - 1)}>
        <MinusIcon />
      </IconButton>
      <View style={themedStyles.count} accessibilityLiveRegion="polite">
        <Text type="name">{count}</Text>
      </View>
      <IconButton label="One more" disabled={count >= maxCount} onPress={() => handleChangeCount(count + 1)}>
        <PlusIcon />
      </IconButton>
    </View>
  )
}
