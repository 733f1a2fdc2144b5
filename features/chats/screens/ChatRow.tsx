import {StyleSheet, View} from 'react-native'

import type {ChatThread} from '@/api/records/chats'
import {timeAgo} from '@/lib/dates'
import {Avatar} from '@/ui/images/Avatar'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 66, paddingVertical: space.m},
  texts: {flex: 1},
  badge: {
    position: 'absolute',
    top: -3,
    right: -3,
    minWidth: 18,
    minHeight: 18,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: colors.accent,
  },
})

/** A chat in a list, with its last words. */
export function ChatRow({chat, onPress}: {chat: ChatThread; onPress: () => void}) {
  const {part, from, to, item_data, last_message, unread_count, created_at} = chat
  const {user, avatar} = part === 'from' ? to : from
  const title = item_data?.name ? `${user} - ${item_data.name}` : user
  return (
    <Touchable style={styles.row} onPress={onPress}>
      <View>
        <Avatar url={avatar} place="row" />
        {!!unread_count && (
          <View style={styles.badge}>
            <Text type="tag" tone="white">
              {unread_count}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <Text type="row" numberOfLines={1}>
          {title}
        </Text>
        {!!last_message?.message && (
          <Text type={unread_count ? 'chip' : 'note'} tone="secondary" numberOfLines={1}>
            {last_message.message}
          </Text>
        )}
      </View>
      <Text type="tag" font="BodyNormal" tone="secondary">
        {timeAgo(last_message?.created_at ?? created_at)}
      </Text>
    </Touchable>
  )
}
