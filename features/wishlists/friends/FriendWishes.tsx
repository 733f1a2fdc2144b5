import {StyleSheet, View} from 'react-native'

import type {FriendWishlistEntry} from '@/api/records/wishlists'
import {Button} from '@/ui/forms/Button'
import {Avatar} from '@/ui/images/Avatar'
import {Image} from '@/ui/images/Image'
import {useNavigate} from '@/ui/navigate'
import {Card} from '@/ui/Card'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({
  card: {gap: space.s, paddingTop: space.m, borderRadius: 20},
  owner: {flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: size.touch},
  name: {flex: 1},
  pictures: {flexDirection: 'row', gap: space.m},
  picture: {flex: 1, aspectRatio: 1, borderRadius: radius.picture, backgroundColor: colors.picture},
  all: {alignSelf: 'flex-end', marginTop: space.s, marginBottom: -space.m},
})

const shown = [0, 1, 2]

/** Somebody's wishes, of which the first three show. */
export function FriendWishes({entry: {user, items}}: {entry: FriendWishlistEntry}) {
  const navigate = useNavigate()
  const name = user.username ?? ''
  const username = name.replace('%', '')
  return (
    <Card style={styles.card}>
      <Touchable style={styles.owner} onPress={() => navigate('UserProfileScreen', {username})}>
        <Avatar url={user.avatar} place="chat" />
        <Text type="name" numberOfLines={1} style={styles.name}>
          @{name}
        </Text>
      </Touchable>
      {!!items.length && (
        <>
          <View style={styles.pictures}>
            {shown.map(at =>
              items[at] ? (
                <Image key={at} style={styles.picture} source={items[at].image} contentFit="cover" alt="" />
              ) : (
                <View key={at} style={{flex: 1}} />
              ),
            )}
          </View>
          <Button
            kind="quiet"
            title="View All"
            style={styles.all}
            onPress={() => navigate('UserPublicProfileScreen', {username, wishlistDefaultTab: true})}
          />
        </>
      )}
    </Card>
  )
}
