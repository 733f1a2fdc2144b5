import {StyleSheet, View} from 'react-native'

import type {SearchHint} from '@/api/records/search'
import {shortened} from '@/lib/shortened'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {CheckIcon} from '@/ui/icons/CheckIcon'
import {SearchIcon} from '@/ui/icons/SearchIcon'
import {Avatar} from '@/ui/images/Avatar'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {avatarSize, radius, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: space.m},
  badge: {
    width: avatarSize.post,
    height: avatarSize.post,
    borderRadius: avatarSize.post / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: {flexDirection: 'row', alignItems: 'center', gap: space.s},
  tick: {padding: 2, borderRadius: radius.pill, backgroundColor: colors.accent},
})

/** Where one looks for a term, and the colour that stands for it. */
const places = {items: ['Marketplace', '#9aeaae'], feed_items: ['Shopping', '#f1dbf0']} as const

/** Somebody, or something to look for, that fits what was typed. */
export function HintRow({hint: {type, name, avatar}, onPress}: {hint: SearchHint; onPress: () => void}) {
  const translate = useTranslate()
  const [place, color] = type === 'items' || type === 'feed_items' ? places[type] : []
  return (
    <Touchable style={styles.row} onPress={onPress}>
      {place ? (
        <View style={[styles.badge, {backgroundColor: color}]}>
          <SearchIcon size={18} color={colors.ink} />
        </View>
      ) : (
        <Avatar url={avatar} place="post" />
      )}
      <View>
        <View style={styles.name}>
          <Text type="name">{shortened(name, 25)}</Text>
          {type === 'socials_users' && (
            <View style={styles.tick}>
              <CheckIcon size={10} color={colors.white} />
            </View>
          )}
        </View>
        {place && (
          <Text type="note" tone="secondary">
            {translate(place)}
          </Text>
        )}
      </View>
    </Touchable>
  )
}
