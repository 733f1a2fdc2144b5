import {StyleSheet, View} from 'react-native'

import {Avatar} from '@/ui/images/Avatar'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: space.m, padding: space.m},
  name: {flex: 1},
})

/** Whose thing it is. */
export const CardHeader = ({member}: {member?: {username?: string; avatar?: string | null}}) => (
  <View style={styles.row}>
    {!!member?.avatar && <Avatar url={member.avatar} place="chat" />}
    {!!member?.username && (
      <Text type="name" tone="ink" style={styles.name} numberOfLines={1}>
        {`@${member.username}`}
      </Text>
    )}
  </View>
)
