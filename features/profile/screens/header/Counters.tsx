import {StyleSheet, View} from 'react-native'

import type {PublicProfile} from '@/api/records/people'
import {useTaps} from '@/api/useTaps'
import {useAppSelector} from '@/store'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {usePush} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {kindOf} from './kinds'
import {aboutProfile} from './useProfile'

type Props = {profile: PublicProfile; isMeView?: boolean; itemsHandleClick?: () => void}

const styles = StyleSheet.create({counters: {flexDirection: 'row', flexWrap: 'wrap', columnGap: space.l}})

/** How much an account has, and how many people stand round it. */
export function Counters({profile, isMeView, itemsHandleClick}: Props) {
  const translate = useTranslate()
  const push = usePush()
  const tap = useTaps(isMeView ? 'My Profile' : 'Public User Profile')
  // The list may hold only what is for sale, or wait for its first page.
  const ownItems = useAppSelector(({wardrobeOnMe: {info, settings}}) =>
    isMeView && !settings.isListing && info.current_page ? info.total_items : undefined,
  )

  const {username, name, wardrobe, followers, following} = profile
  const kind = kindOf(profile)
  const items = ownItems ?? wardrobe
  const tapped = (value: string, tap_element_id: string) =>
    tap(value, {...aboutProfile(profile), item_name: name, tap_element_id})
  const counter = (label: string, count: number | undefined, onPress: () => void) => (
    <Touchable hitSlop={8} aria-label={`${count ?? 0} ${translate(label)}`} onPress={onPress}>
      <Text type="name">{count ?? 0}</Text>
      <Text type="note" tone="secondary">
        {translate(label)}
      </Text>
    </Touchable>
  )
  return (
    <View style={styles.counters}>
      {kind !== 'retailer' &&
        counter(kind !== 'member' ? 'Shop' : items === 1 ? 'Item' : 'Items', items, () => {
          tapped('Items', 'profile_header_items')
          itemsHandleClick?.()
        })}
      {counter(followers === 1 ? 'Follower' : 'Followers', followers, () => {
        tapped('Followers', 'profile_header_followers')
        push('FollowersListScreen', {id: username})
      })}
      {counter('Following', following, () => {
        tapped('Followings', 'profile_header_followings')
        push('FollowingsListScreen', {id: username})
      })}
    </View>
  )
}
