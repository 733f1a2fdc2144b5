import type {ReactElement} from 'react'
import {StyleSheet, View} from 'react-native'

import {api} from '@/api/table'
import {heartDrawing} from '@/ui/icons/drawings'
import {EmptyListPlaceholder} from '@/ui/lists/EmptyListPlaceholder'
import {GridSkeleton} from '@/ui/lists/GridSkeleton'
import {PagedList} from '@/ui/lists/PagedList'
import {usePaced} from '@/ui/lists/usePaced'
import {usePagedList} from '@/ui/lists/usePagedList'
import {space} from '@/ui/theme/themed'
import {FindFriends} from './friends/FindFriends'
import {FriendWishes} from './friends/FriendWishes'
import {useTellCount} from './useTellCount'

type Props = {
  /** Opens the user's contacts. */
  setShareModalIsOpened?: (isOpen: true) => void
  /** Hears of how many people there are wishlists. */
  setFriendsWishlistCount?: (count: number) => void
  /** Stands below the list. */
  footerSection?: ReactElement
}

const styles = StyleSheet.create({
  list: {paddingHorizontal: space.page, paddingTop: space.l, paddingBottom: 60},
  empty: {gap: space.l},
})

const skeleton = (rows: number) => <GridSkeleton columns={1} rows={rows} ratio={2.4} radius={20} gap={15} />

/** What the people whom the user follows wish for. */
export function FriendsWishlist({setShareModalIsOpened, setFriendsWishlistCount, footerSection}: Props) {
  const list = usePagedList(page => api.friendsWishlist(page))
  const paced = usePaced(list)
  useTellCount(list.answer, setFriendsWishlistCount)
  const ways = <FindFriends onConnect={() => setShareModalIsOpened?.(true)} />
  return (
    <PagedList
      list={paced}
      keyExtractor={({user}) => String(user.id)}
      renderItem={({item}) => <FriendWishes entry={item} />}
      gap={15}
      skeleton={
        <View style={styles.empty}>
          {skeleton(4)}
          {ways}
        </View>
      }
      nextSkeleton={skeleton(1)}
      empty={
        <View style={styles.empty}>
          <EmptyListPlaceholder
            icon={heartDrawing}
            height={150}
            iconAsLast
            title="Friends Wishlist"
            description="Take a peak inside your friends wishlists. Once your friends create a public wishlist it will appear here"
          />
          {ways}
        </View>
      }
      footer={footerSection}
      contentContainerStyle={styles.list}
    />
  )
}
