import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {StyleSheet} from 'react-native'

import type {UserRow as User} from '@/api/records/people'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {UserRow} from '@/features/people/UserRow'
import {openInAppBrowser} from '@/platform/openInAppBrowser'
import {useAppDispatch, useAppSelector} from '@/store'
import {openAlertMobile} from '@/store/modalAlertMobile'
import {Screen} from '@/ui/frame/Screen'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {ScrollPage} from '@/ui/lists/ScrollPage'
import {useIsStillHere} from '@/ui/navigate'
import {space} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {FindFriends} from './FindFriends'

const styles = StyleSheet.create({page: {padding: space.page, paddingBottom: space.xl}})

/** Looks for the user's friends among the members. */
export function FindFriendsWrapper() {
  const translate = useTranslate()
  const dispatch = useAppDispatch()
  const {isDark} = useTheme()
  const {send} = useServer()
  const isStillHere = useIsStillHere()
  const [friends, setFriends] = useState<User[]>()

  const find = async (kind: 'email' | 'phone', value: string) => {
    if (!value) {
      const missing = kind === 'email' ? 'Email is required.' : 'Phone is required.'
      return dispatch(openAlertMobile('error', translate(missing)))
    }
    const answer = await send('POST', api.findFriend(kind), {body: {[kind]: value}, blocks: true})
    return answer.ok && dispatch(openAlertMobile('success', answer.data.message))
  }
  const findOnFacebook = async () => {
    const answer = await send('GET', api.findFriendFacebook)
    if (!answer.ok || !isStillHere()) return
    const {url, friends: found = []} = answer.data
    if (url) void openInAppBrowser(url, {isDark})
    else setFriends(found)
  }

  // Whoever connects that account meanwhile wants to see who is there.
  const facebook = useAppSelector(({auth}) => auth.user?.facebook)
  const before = useRef(facebook)
  const connected = useEffectEvent(() => void findOnFacebook())
  useEffect(() => {
    if (facebook && facebook !== before.current) connected()
    before.current = facebook
  }, [facebook])

  return (
    <Screen menu title={friends ? 'FindFriendsFacebook' : 'Find Friends'}>
      <ScrollPage contentContainerStyle={styles.page}>
        {friends ? (
          friends.map(user => <UserRow key={user.username} user={user} />)
        ) : (
          <FindFriends
            onSendEmail={email => void find('email', email)}
            onSendPhone={phone => void find('phone', phone)}
            onFindFacebook={() => void findOnFacebook()}
          />
        )}
      </ScrollPage>
    </Screen>
  )
}
