import {StyleSheet, View} from 'react-native'

import type {WishlistCollection} from '@/api/records/wishlists'
import type {Id} from '@/api/route'
import {Button} from '@/ui/forms/Button'
import {IconButton} from '@/ui/forms/IconButton'
import {MinusIcon} from '@/ui/icons/MinusIcon'
import {Avatar} from '@/ui/images/Avatar'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {
  collection: WishlistCollection
  /** Shows the viewer's place in a shared wishlist. */
  showAccess?: boolean
  onJoin?: (id: Id) => void
  /** Takes the wishlist out of the list; it stands in the place of all else. */
  onRemove?: (id: Id) => void
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: space.s, height: size.touch},
  owner: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 7, height: size.touch},
  name: {flex: 1},
})

const states = {'-1': 'Deny', '0': 'Pending', '1': 'Accepted'}

/** Whose wishlist a folder is, and what the viewer is to it. */
export function FolderOwner({collection, showAccess, onJoin, onRemove}: Props) {
  const navigate = useNavigate()
  const {id, user, access, collection_name} = collection
  const username = user?.username ?? ''
  return (
    <View style={styles.row}>
      <Touchable style={styles.owner} onPress={() => navigate('UserProfileScreen', {username})}>
        <Avatar url={user?.avatar} place="picture" />
        <Text type="note" numberOfLines={1} style={styles.name}>
          @{username}
        </Text>
      </Touchable>
      {onRemove ? (
        <IconButton label="Remove" of={collection_name} style={{marginRight: -space.gap}} onPress={() => onRemove(id)}>
          <MinusIcon />
        </IconButton>
      ) : showAccess && access?.status !== undefined ? (
        <Text type="tag" tone="secondary">
          {states[access.status]}
        </Text>
      ) : (
        showAccess && onJoin && <Button kind="small" title="Join" onPress={() => onJoin(id)} />
      )}
    </View>
  )
}
