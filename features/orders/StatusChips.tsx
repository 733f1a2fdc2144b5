import {ScrollView, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'

import type {StatusChip} from '@/api/records/orders'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

export type StatusChipsProps = {
  statuses: StatusChip[]
  activeKey: string | null
  onChange: (chip: StatusChip, at: number) => void
  activeStyle?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  strip: {flexGrow: 0},
  row: {gap: space.m, paddingHorizontal: space.page},
  touch: {minHeight: size.touch, justifyContent: 'center'},
  label: {textTransform: 'capitalize'},
})
const useStyles = themed(theme => ({
  chip: {
    minHeight: size.chip,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: radius.pill,
    backgroundColor: theme.themeGrayBackgroundColor,
  },
  active: {backgroundColor: colors.deepGreen},
}))

/** The filters above a list of orders. */
export function StatusChips({statuses, activeKey, onChange, activeStyle}: StatusChipsProps) {
  const themedStyles = useStyles()
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {statuses.map((chip, at) => {
        const isActive = chip.key === activeKey
        return (
          <Touchable key={chip.name} style={styles.touch} isOn={isActive} onPress={() => onChange(chip, at)}>
            <View style={[themedStyles.chip, isActive && [themedStyles.active, activeStyle]]}>
              <Text type="chip" tone={isActive ? 'white' : 'secondary'} style={styles.label}>
                {chip.name}
              </Text>
            </View>
          </Touchable>
        )
      })}
    </ScrollView>
  )
}
