import {ScrollView, StyleSheet} from 'react-native'

import type {UserRow} from '@/api/records/people'
import {useAppSize} from '@/ui/frame/useAppSize'
import {Avatar} from '@/ui/images/Avatar'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {friends: UserRow[]; onChoose: (username: string) => void}

const styles = StyleSheet.create({
  row: {marginHorizontal: -space.page, flexGrow: 0},
  content: {paddingHorizontal: space.page},
  friend: {alignItems: 'center', gap: space.s},
})

/** Friends side by side, five to a screen. */
export function Friends({friends, onChoose}: Props) {
  const width = (useAppSize().width - 2 * space.page) / 5
  return (
    <ScrollView
      horizontal
      style={styles.row}
      contentContainerStyle={styles.content}
      showsHorizontalScrollIndicator={false}
    >
      {friends.map(({username, avatar}) => (
        <Touchable key={username} style={[styles.friend, {width}]} onPress={() => onChoose(username)}>
          <Avatar url={avatar} place="row" />
          <Text type="tag" numberOfLines={1}>
            {username}
          </Text>
        </Touchable>
      ))}
    </ScrollView>
  )
}
