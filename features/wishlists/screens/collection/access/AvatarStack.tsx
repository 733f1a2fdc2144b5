import {View} from 'react-native'

import type {WishlistAccessRow} from '@/api/records/wishlists'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Avatar} from '@/ui/images/Avatar'
import {Text} from '@/ui/Text'
import {avatarSize, size, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {
  /** Those who belong to the wishlist. */
  members: readonly WishlistAccessRow[]
  onPress: () => void
}

const width = avatarSize.chat

const useStyles = themed(theme => ({
  stack: {flexDirection: 'row', alignItems: 'center', minWidth: size.touch, height: size.touch},
  ring: {borderWidth: 1, borderRadius: width / 2, borderColor: theme.themeMainBackgroundColor},
  count: {
    width,
    height: width,
    borderRadius: width / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#dfddd6',
  },
}))

/** Two of a wishlist's people, one over the other, and how many more there are. */
export function AvatarStack({members, onPress}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  const {length} = members
  const count = length > 2 ? `+${length - 2}` : `${length}`
  const shown = [...members.slice(0, 2).map(({avatar}) => avatar), ...(length > 2 ? [undefined] : [])]
  return (
    <Touchable style={styles.stack} aria-label={`${translate('Members')}, ${length}`} onPress={onPress}>
      {shown.map((avatar, at) => (
        <View key={at} style={[styles.ring, {zIndex: at, marginLeft: at && -10}]}>
          {avatar ? (
            <Avatar url={avatar} place="chat" />
          ) : (
            <View style={styles.count}>
              <Text type="tag" tone="ink">
                {count}
              </Text>
            </View>
          )}
        </View>
      ))}
    </Touchable>
  )
}
