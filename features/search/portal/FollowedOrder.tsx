import {StyleSheet, View} from 'react-native'

import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {PeopleSkeleton} from '@/features/people/PeopleSkeleton'
import {shortened} from '@/lib/shortened'
import {useAppSelector} from '@/store'
import {Avatar} from '@/ui/images/Avatar'
import {PagedList} from '@/ui/lists/PagedList'
import {usePagedList} from '@/ui/lists/usePagedList'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  list: {paddingHorizontal: space.page, paddingBottom: space.xl},
  cell: {alignItems: 'center', gap: space.s, paddingVertical: space.m},
})

/** Whom the user follows, to be put in order by dragging. */
export function FollowedOrder({onChange}: {onChange: () => void}) {
  const {send} = useServer()
  const me = useAppSelector(({auth}) => auth.user?.id)
  const list = usePagedList(page => (me ? api.followings(me, page, 200, 'false') : undefined))

  const move = async (from: number, to: number) => {
    const moved = list.items[from]
    if (!moved) return
    list.setItems(items => items.toSpliced(from, 1).toSpliced(to, 0, moved))
    const body = {username: moved.username, position: to}
    const {ok} = await send('POST', api.relationshipsInvitations('following'), {body, repeats: true})
    if (ok) onChange()
    else list.refresh()
  }
  return (
    <PagedList
      list={list}
      numColumns={5}
      keyExtractor={({username}) => username}
      renderItem={({item: {username, avatar}}) => (
        <View style={styles.cell} aria-label={username}>
          <Avatar url={avatar} place={55} />
          <Text type="tag">{`@${shortened(username, 7)}`}</Text>
        </View>
      )}
      skeleton={<PeopleSkeleton initial />}
      empty="No results found"
      grid={{onSortEnd: (from, to) => void move(from, to)}}
      contentContainerStyle={styles.list}
    />
  )
}
