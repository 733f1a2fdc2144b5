import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

import type {WishlistAccessRow} from '@/api/records/wishlists'
import {useAppSelector} from '@/store'
import {Button} from '@/ui/forms/Button'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {PagedList} from '@/ui/lists/PagedList'
import {wholeList} from '@/ui/lists/shownList'
import {newVisit, useNavigate, usePush} from '@/ui/navigate'
import {BottomSheet} from '@/ui/overlay/BottomSheet'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {AccessRow} from './AccessRow'
import {controlsFor} from './invitation'
import type {useAccess} from './useAccess'

type Props = {
  isOpen: boolean
  onClose: () => void
  access: ReturnType<typeof useAccess>
  /** The viewer owns the wishlist. */
  isAuthor: boolean
}

const styles = StyleSheet.create({
  page: {flex: 1, gap: space.m},
  title: {textAlign: 'center'},
  list: {flex: 1},
  // Inside the list: buttons that reach into it would make the list move sideways.
  rows: {paddingHorizontal: space.page},
  one: {padding: space.page, paddingBottom: space.xl},
})

/** The people of a wishlist, and what can be done about each. */
export function WishlistAccessUsers({isOpen, onClose, access, isAuthor}: Props) {
  const {list, invitation, isBusy, answer, remove} = access
  const translate = useTranslate()
  const navigate = useNavigate()
  const push = usePush()
  const me = useAppSelector(state => state.auth.user?.username)
  const [chosen, setChosen] = useState<WishlistAccessRow>()

  const open = ({username}: WishlistAccessRow) => {
    onClose()
    if (username === me) push('ProfileScreen')
    else navigate('UserProfileScreen', {username, wardrobeGeneratedTokenRedirect: newVisit()})
  }
  const act = ({username, status}: WishlistAccessRow) => {
    setChosen(undefined)
    void (status === 1 ? remove(username) : answer(username, 'accept'))
  }
  return (
    <>
      <BottomSheet label="Members" isOpen={isOpen} onClose={onClose} height="80%">
        <View style={styles.page}>
          <Text type="heading" style={styles.title}>
            {translate('Members')}
          </Text>
          <View style={styles.list}>
            <PagedList
              list={{
                ...wholeList(list.rows),
                isLoading: list.isLoading && !list.rows.length,
                hasFailed: list.hasFailed,
                retry: list.retry,
              }}
              extraData={isBusy}
              renderItem={({item}) => (
                <AccessRow
                  person={item}
                  controls={controlsFor(item, {isAuthor, isInvited: !!invitation, me})}
                  isBusy={isBusy}
                  onOpen={() => open(item)}
                  onAnswer={verb => void answer(item.username, verb)}
                  onMore={() => setChosen(item)}
                />
              )}
              empty="No users found"
              contentContainerStyle={styles.rows}
            />
          </View>
        </View>
      </BottomSheet>
      <BottomSheet label="Member" isOpen={!!chosen} onClose={() => setChosen(undefined)}>
        {chosen && (
          <View style={styles.one}>
            {chosen.status === 1 ? (
              <Button name="Remove User" onPress={() => act(chosen)} />
            ) : (
              <VeskButton name="Accept" fill onPress={() => act(chosen)} />
            )}
          </View>
        )}
      </BottomSheet>
    </>
  )
}
