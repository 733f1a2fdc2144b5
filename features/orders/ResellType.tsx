import {StyleSheet, View} from 'react-native'

import type {Flag} from '@/api/records/common'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {HandHeartIcon} from '@/ui/icons/HandHeartIcon'
import {SchoolIcon} from '@/ui/icons/SchoolIcon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'

export type ResellTypeProps = {
  isResellForCharity?: Flag
  isResellForSchool?: Flag
  isPresell?: Flag
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    padding: space.s,
  },
  label: {flexShrink: 1, textAlign: 'center', textTransform: 'uppercase'},
})

/** Lies over the lower edge of an item's picture and tells for whom it is sold. */
export function ResellType({isResellForCharity, isResellForSchool, isPresell}: ResellTypeProps) {
  const translate = useTranslate()
  const strip = (title: string, backgroundColor: string, Icon?: typeof SchoolIcon) => (
    <View style={[styles.strip, {backgroundColor}]}>
      {Icon && <Icon size={14} color={colors.ink} />}
      <Text type="smallTag" tone="ink" style={styles.label}>
        {translate(title)}
      </Text>
    </View>
  )
  if (isResellForCharity) return strip('Resell For Charity', '#D6D4FC', HandHeartIcon)
  if (isResellForSchool) return strip('Resell For School', '#ADE0ED', SchoolIcon)
  return isPresell ? strip('Presell', '#8581d2') : null
}
