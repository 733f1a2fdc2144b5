import {StyleSheet, View} from 'react-native'

import type {ChatThread} from '@/api/records/chats'
import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Avatar} from '@/ui/images/Avatar'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {sidesOf} from './sides'

const styles = StyleSheet.create({
  card: {alignItems: 'center', gap: space.s, paddingTop: 30, paddingBottom: space.l},
  name: {marginTop: space.m},
  button: {marginTop: space.m},
})

const followed = (theyFollow?: boolean, iFollow?: boolean) => {
  if (theyFollow && iFollow) return 'You follow each other on Vesk'
  if (iFollow) return 'You follow this account'
  return theyFollow ? 'Follows you' : 'You don’t follow each other on Vesk'
}

/** Who the other member is, where the conversation began. */
export function MemberCard({chat}: {chat: ChatThread}) {
  const translate = useTranslate()
  const navigate = useNavigate()
  const {mine, other} = sidesOf(chat)
  const {user, avatar, followers = 0, socials_posts = 0} = other
  if (!avatar) return null

  const followersText = `${followers} ${translate(followers === 1 ? 'Follower' : 'Followers')}`
  const postsText = `${socials_posts} ${translate(socials_posts === 1 ? 'post' : 'posts')}`
  return (
    <View style={styles.card}>
      <Avatar url={avatar} place={90} />
      <Text type="heading" style={styles.name}>{`@${user}`}</Text>
      <Text type="note" tone="secondary">
        {`${followersText} • ${postsText}`}
      </Text>
      <Text type="note" tone="secondary">
        {translate(followed(mine.following, other.following))}
      </Text>
      <Button
        kind="small"
        title="View Profile"
        style={styles.button}
        onPress={() => navigate('UserProfileScreen', {username: user})}
      />
    </View>
  )
}
