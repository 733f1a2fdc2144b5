import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'

import type {English} from '@/ui/i18n/translate'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {SearchIcon} from '@/ui/icons/SearchIcon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, size, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {IconButton} from '../IconButton'

type Props = {
  placeholder: English
  /** What is searched for now. */
  value?: string
  onPress: () => void
  onClear?: () => void
  style?: StyleProp<ViewStyle>
}

const useStyles = themed(theme => ({
  pill: {
    flexDirection: 'row',
    height: size.touch,
    borderRadius: radius.pill,
    backgroundColor: theme.searchBarBackground,
  },
}))
// Icon and words stand where they do in a field.
const styles = StyleSheet.create({
  open: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 11, paddingHorizontal: 11},
  text: {flexShrink: 1},
})

/** Looks like a `SearchField`, and leads to a page that has one. */
export function SearchButton({placeholder, value, onPress, onClear, style}: Props) {
  const {pill} = useStyles()
  const translate = useTranslate()
  return (
    <View style={[pill, style]}>
      <Touchable style={styles.open} aria-label={value && `${translate('Search')}, ${value}`} onPress={onPress}>
        <SearchIcon size={18} color={colors.accent} />
        <Text type="body" tone={value ? 'main' : 'fieldHint'} numberOfLines={1} style={styles.text}>
          {value || translate(placeholder)}
        </Text>
      </Touchable>
      {!!value && onClear && (
        <IconButton label="Clear" onPress={onClear}>
          <CloseIcon size={16} />
        </IconButton>
      )}
    </View>
  )
}
