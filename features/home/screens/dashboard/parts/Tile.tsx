import {View, type StyleProp, type ViewStyle} from 'react-native'

import type {HomeTile} from '@/api/records/home'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, shadow, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {Image} from '@/ui/images/Image'

type Props = {
  tile: HomeTile
  /** Stands in the lower corner, such as "3 items". */
  badge?: {count: number; unit: string}
  style?: StyleProp<ViewStyle>
  onPress: () => void
}

const useStyles = themed(theme => ({
  tile: {
    minHeight: 130,
    gap: space.s,
    padding: 12,
    borderRadius: radius.card,
    backgroundColor: theme.homeCardBackground,
    boxShadow: shadow.card,
  },
  head: {flexDirection: 'row', alignItems: 'center', gap: space.m},
  picture: {width: 36, height: 36, borderRadius: radius.field},
  title: {flex: 1},
  badge: {
    flexDirection: 'row',
    alignItems: 'baseline',
    alignSelf: 'flex-end',
    marginTop: 'auto',
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderRadius: radius.pill,
    backgroundColor: theme.isDark ? '#585858' : colors.white,
  },
}))

/** Where things stand, in a few words and a number. A tile with a colour of its own is as light in every theme. */
export function Tile({tile: {title, description, img, color}, badge, style, onPress}: Props) {
  const styles = useStyles()
  const tone = color ? 'ink' : 'main'
  return (
    <Touchable
      style={[styles.tile, !!color && {backgroundColor: color}, style]}
      aria-label={[title, description, badge && `${badge.count}${badge.unit}`].filter(Boolean).join(', ')}
      onPress={onPress}
    >
      <View style={styles.head}>
        {!!img && <Image source={img} style={styles.picture} contentFit="contain" alt="" />}
        <Text type="name" tone={tone} style={styles.title}>
          {title}
        </Text>
      </View>
      <Text type="note" tone={tone}>
        {description}
      </Text>
      {badge && (
        <View style={[styles.badge, !!color && {backgroundColor: colors.white}]}>
          <Text type="name" tone={tone}>
            {badge.count}
          </Text>
          <Text type="note" tone={tone}>
            {badge.unit}
          </Text>
        </View>
      )}
    </Touchable>
  )
}
