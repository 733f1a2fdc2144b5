import type {ComponentType} from 'react'
import {View} from 'react-native'

import type {ActionTile as Tile} from '@/api/records/startup'
import {priceText} from '@/lib/price'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {GiftIcon} from '@/ui/icons/GiftIcon'
import {HangerIcon} from '@/ui/icons/HangerIcon'
import type {IconProps} from '@/ui/icons/Icon'
import {PlusIcon} from '@/ui/icons/PlusIcon'
import {SwapIcon} from '@/ui/icons/SwapIcon'
import {TagIcon} from '@/ui/icons/TagIcon'
import {UpcycleIcon} from '@/ui/icons/UpcycleIcon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {tile: Tile; isActive: boolean; onPress: () => void}

const useStyles = themed(theme => ({
  card: {
    flexDirection: 'row',
    width: '100%',
    minHeight: 75,
    marginBottom: 15,
    borderRadius: radius.field,
    overflow: 'hidden',
    backgroundColor: theme.isDark ? theme.themeGrayBackgroundColor : '#e3e2df',
  },
  icon: {width: 75, alignItems: 'center', justifyContent: 'center'},
  texts: {flex: 1, gap: space.s, padding: space.m},
  active: {backgroundColor: colors.accent},
  head: {flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: space.m},
  title: {flex: 1},
  price: {
    paddingHorizontal: space.m,
    borderRadius: radius.pill,
    overflow: 'hidden',
    lineHeight: size.badge,
    backgroundColor: theme.themeMainBackgroundColor,
  },
}))

const icons: [word: string, icon: ComponentType<IconProps>][] = [
  ['Resell', TagIcon],
  ['Swap', SwapIcon],
  ['Upcycle', UpcycleIcon],
  ['Donate', GiftIcon],
  ['Add', PlusIcon],
]

/** One thing that saving can start with the item. */
export function ActionTile({tile, isActive, onPress}: Props) {
  const {name, description, delivery, defaultActive} = tile
  const styles = useStyles()
  const translate = useTranslate()
  const Icon = icons.find(([word]) => name.includes(word))?.[1] ?? HangerIcon
  const price = delivery?.price === undefined ? undefined : Number(delivery.price)
  const tone = isActive ? 'white' : 'main'
  return (
    <Touchable
      style={styles.card}
      isOn={isActive}
      aria-disabled={defaultActive}
      onPress={defaultActive ? noPress : onPress}
    >
      <View style={styles.icon}>
        <Icon size={50} color={colors.accent} />
      </View>
      <View style={[styles.texts, isActive && styles.active]}>
        <View style={styles.head}>
          <Text type="name" tone={tone} style={styles.title}>
            {name === 'Donate' && price === 0 ? translate('Free Post Donation') : name}
          </Text>
          {price !== undefined && (
            <Text type="tag" style={styles.price}>
              {price > 0 ? `${translate('From')} ${priceText(price, delivery?.currency)}` : translate('No cost')}
            </Text>
          )}
        </View>
        <Text type="note" tone={tone}>
          {description}
        </Text>
      </View>
    </Touchable>
  )
}
const noPress = () => {}
