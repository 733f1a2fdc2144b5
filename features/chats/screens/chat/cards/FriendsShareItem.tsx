import {StyleSheet, View} from 'react-native'

import type {SharedOf} from '@/api/records/chats'
import {Html} from '@/ui/Html'
import {useAppSize} from '@/ui/frame/useAppSize'
import {Avatar} from '@/ui/images/Avatar'
import {Image} from '@/ui/images/Image'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: space.m, padding: 10},
  title: {flex: 1},
  picture: {width: '100%', aspectRatio: 1},
})
const ink = {color: colors.ink}

/** A block of what friends do. It has a picture when it is about one thing. */
export function FriendsShareItem({item: {user, meta_data, items}}: {item: SharedOf<'RESO'>}) {
  const {width} = useAppSize()
  const [first, ...others] = items
  const picture = others.length ? undefined : first?.avatar || first?.image
  return (
    <>
      <View style={styles.header}>
        <Avatar url={user?.avatar} place="chat" />
        <View style={styles.title}>
          <Html html={meta_data.title} style={ink} width={width / 2 - 60} isSmall />
        </View>
      </View>
      {!!picture && <Image style={styles.picture} source={picture} alt="" />}
    </>
  )
}
