import {StyleSheet} from 'react-native'

import type {UserRow} from '@/api/records/people'
import {MemberRow} from '@/features/people/MemberRow'
import {PeopleSkeleton} from '@/features/people/PeopleSkeleton'
import {EmptyListPlaceholder} from '@/ui/lists/EmptyListPlaceholder'
import {PagedList} from '@/ui/lists/PagedList'
import type {ShownList} from '@/ui/lists/shownList'
import {useNavigate} from '@/ui/navigate'
import {space} from '@/ui/theme/themed'

type Props = {
  list: ShownList<UserRow>
  /** What to say when there is nobody. */
  empty: {icon: string; title: string; description: string}
}

const count = {width: 40, height: 10}
const styles = StyleSheet.create({list: {paddingTop: space.m, paddingHorizontal: space.page, paddingBottom: space.xl}})

/** People round a member, each with the way to their profile. */
export function People({list, empty}: Props) {
  const navigate = useNavigate()
  return (
    <PagedList
      list={list}
      keyExtractor={({username}) => username}
      renderItem={({item}) => (
        <MemberRow user={item} onPress={() => navigate('UserProfileScreen', {username: item.username})} />
      )}
      skeleton={<PeopleSkeleton initial right={count} />}
      nextSkeleton={<PeopleSkeleton right={count} />}
      empty={<EmptyListPlaceholder height={100} {...empty} />}
      contentContainerStyle={styles.list}
    />
  )
}
