import {StyleSheet, Text} from 'react-native'

import type {ItemOwner} from '@/api/records/wardrobe'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {colors} from '@/ui/theme/colors'
import {typeStyles} from '@/ui/theme/fonts'
import {avatarSize} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {
  owner?: ItemOwner
  textColor: string
  onPress: (username: string) => void
}

const styles = StyleSheet.create({
  owner: {flexDirection: 'row', alignItems: 'center', gap: 7, height: 28},
  avatar: {width: avatarSize.picture, height: avatarSize.picture, borderRadius: 10, backgroundColor: colors.picture},
  username: {...typeStyles.smallName, flexShrink: 1},
})

/** Whose thing it is, above its tile in a grid. Like the tile it reads nothing from the store. */
export function TileOwner({owner, textColor, onPress}: Props) {
  const username = owner?.username ?? ''
  return (
    <Touchable
      style={styles.owner}
      hitSlop={{top: 8, bottom: 8}}
      disabled={!username}
      onPress={() => onPress(username)}
    >
      <Image
        style={styles.avatar}
        source={owner?.avatar || imageConstants.userPlaceholder}
        recyclingKey={username}
        alt=""
      />
      <Text numberOfLines={1} style={[styles.username, {color: textColor}]}>{`@${username}`}</Text>
    </Touchable>
  )
}
