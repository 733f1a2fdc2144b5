import {StyleSheet, View} from 'react-native'

import type {ChatThread} from '@/api/records/chats'
import {MiniHeader} from '@/ui/frame/MiniHeader'
import {Avatar} from '@/ui/images/Avatar'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {sidesOf} from './sides'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: size.touch},
  names: {flex: 1},
})
const useStyles = themed(theme => ({
  header: {
    minHeight: size.headerRow + space.m,
    paddingBottom: space.m,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderBottomColor,
  },
}))

/** With whom one talks, and about what. */
export function ChatHeader({chat}: {chat?: ChatThread}) {
  const {header} = useStyles()
  const navigate = useNavigate()
  if (!chat) return <MiniHeader containerStyles={header} />
  const {user, name, avatar} = sidesOf(chat).other
  const subject = chat.sub_type === 'PRESELL' ? undefined : chat.item_data?.name
  return (
    <MiniHeader
      containerStyles={header}
      content={
        <Touchable
          style={styles.row}
          aria-label={`@${user}`}
          onPress={() => navigate('UserProfileScreen', {username: user})}
        >
          {!!avatar && <Avatar url={avatar} place="post" />}
          <View style={styles.names}>
            {!!name && (
              <Text type="bigName" numberOfLines={1}>
                {name}
              </Text>
            )}
            <Text type="row" numberOfLines={1}>{`@${user} ${subject ? ` - ${subject}` : ''}`}</Text>
          </View>
        </Touchable>
      }
    />
  )
}
