import {View} from 'react-native'

import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Avatar} from '@/ui/images/Avatar'
import {Text} from '@/ui/Text'
import {space, themed} from '@/ui/theme/themed'
import type {SocialAccount} from './socialAccount'

type Props = NonNullable<SocialAccount['profile']> & {handleClickSocialModal: () => void}

const useStyles = themed(theme => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: space.page,
    paddingVertical: space.m,
    borderBottomWidth: 1.5,
    borderBottomColor: theme.borderBottomColor,
  },
  who: {width: '33%', alignItems: 'center', gap: space.s},
  rest: {flex: 1, gap: space.m},
  counts: {flexDirection: 'row', width: '84%', alignSelf: 'center', justifyContent: 'space-between'},
  count: {alignItems: 'center'},
}))

/** A connected account: who it is, its numbers, and the way to disconnect it. */
export function SocialProfileHeader({avatar, username, handleClickSocialModal, ...counts}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  const shown = [
    [counts.posts === 1 ? 'Post' : 'Posts', counts.posts],
    [counts.followers === 1 ? 'Follower' : 'Followers', counts.followers],
    ['Following', counts.followings],
  ] as const
  return (
    <View style={styles.row}>
      <View style={styles.who}>
        <Avatar url={avatar} place="profile" />
        <Text type="name" numberOfLines={1}>
          {username}
        </Text>
      </View>
      <View style={styles.rest}>
        <View style={styles.counts}>
          {shown.map(([caption, count]) => (
            <View key={caption} style={styles.count}>
              <Text type="name">{count}</Text>
              <Text type="note">{translate(caption)}</Text>
            </View>
          ))}
        </View>
        <Button title="Disconnect" kind="smallSecond" onPress={handleClickSocialModal} />
      </View>
    </View>
  )
}
