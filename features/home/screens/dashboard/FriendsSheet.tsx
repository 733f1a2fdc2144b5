import {View} from 'react-native'

import type {UserRow as User} from '@/api/records/people'
import {api} from '@/api/table'
import {UserRow} from '@/features/people/UserRow'
import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {PagedRows} from '@/ui/lists/PagedRows'
import {usePagedList} from '@/ui/lists/usePagedList'
import {useNavigate} from '@/ui/navigate'
import {BottomSheet} from '@/ui/overlay/BottomSheet'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

type Props = {isOpen: boolean; onClose: () => void}

/** The friends whose wardrobes one may look into, and the way to more of them. */
export function FriendsSheet({isOpen, onClose}: Props) {
  return (
    <BottomSheet label="Friends" isOpen={isOpen} onClose={onClose} height="60%">
      <Friends onLeave={onClose} />
    </BottomSheet>
  )
}

const friendsIn = ({items}: {items: User[]}) => ({items: items.filter(({type}) => type === 'friends')})

function Friends({onLeave}: {onLeave: () => void}) {
  const translate = useTranslate()
  const navigate = useNavigate()
  const friends = usePagedList(() => api.searchRelationships, {read: friendsIn})
  const findMore = () => {
    onLeave()
    navigate('FindFriendsScreen')
  }
  const openFriend = (username: string) => {
    onLeave()
    navigate('UserProfileScreen', {username})
  }
  return (
    <PagedRows
      list={friends}
      keyExtractor={({username}) => username}
      renderItem={({item}) => <UserRow user={item} onPress={() => openFriend(item.username)} />}
      header={
        <View style={{alignItems: 'center', gap: space.m, marginBottom: space.l}}>
          <Text type="heading">{translate('Friends')}</Text>
          <Button kind="quiet" title="Find More Friends" onPress={findMore} />
        </View>
      }
      contentContainerStyle={{paddingHorizontal: space.page, paddingBottom: space.xl}}
      empty="No friends yet"
    />
  )
}
