import {Pressable, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import type {GuideBlockProps} from '../guide'

const useStyles = themed(theme => ({
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.l,
    padding: space.page,
    backgroundColor: theme.homeGrayBackground,
  },
  below: {flexDirection: 'column', alignItems: 'flex-start'},
  words: {flexShrink: 1, gap: space.s},
  title: {textTransform: 'uppercase'},
  counters: {flexDirection: 'row', gap: space.xl},
  counter: {alignItems: 'center'},
  count: {fontSize: 28, lineHeight: 34},
}))

const titleSize = (length: number) => (length && length < 12 ? 28 : length && length < 16 ? 18 : 16)

/** Who follows and is followed, below the words of the guide. */
export function Summary({block: {meta_data, user}}: GuideBlockProps) {
  const styles = useStyles()
  const translate = useTranslate()
  const navigate = useNavigate()
  const {title = '', description} = meta_data ?? {}
  const {username, followers = 0, following = 0} = user ?? {}
  const fontSize = titleSize(title.length)

  const counter = (label: string, count: number, screen: 'FollowersListScreen' | 'FollowingsListScreen') => (
    <Touchable
      style={styles.counter}
      hitSlop={space.m}
      aria-label={`${count} ${translate(label)}`}
      onPress={username ? () => navigate(screen, {id: username}) : undefined}
    >
      <Text type="heading" style={styles.count}>
        {count}
      </Text>
      <Text type="tag">{translate(label)}</Text>
    </Touchable>
  )
  return (
    <View style={[styles.panel, title.length > 20 && styles.below]}>
      <Pressable style={styles.words} role="button" hitSlop={12} onPress={() => navigate('WardrobeScreen')}>
        <Text type="heading" style={[styles.title, {fontSize, lineHeight: fontSize * 1.25}]}>
          {title}
        </Text>
        {!!description && <Text type="note">{description}</Text>}
      </Pressable>
      <View style={styles.counters}>
        {counter(followers === 1 ? 'Follower' : 'Followers', followers, 'FollowersListScreen')}
        {counter('Following', following, 'FollowingsListScreen')}
      </View>
    </View>
  )
}
