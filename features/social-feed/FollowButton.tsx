import {StyleSheet, View} from 'react-native'

import type {SocialAuthor} from '@/api/records/social-feed'
import type {Id} from '@/api/route'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {useSocialFollow} from './useSocialFollow'

type Props = {
  user: SocialAuthor & {id: Id}
  /** Stands on a video. */
  isOnVideo?: boolean
}

const styles = StyleSheet.create({touch: {minHeight: size.touch, justifyContent: 'center'}})
const useStyles = themed(theme => ({
  box: {
    minWidth: 85,
    height: size.smallButton,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderRadius: radius.field,
    borderColor: theme.themeMainFontColor,
  },
  onVideo: {borderColor: colors.white},
  text: {fontSize: 12},
}))

/** Follows an account of another network, or leaves it. */
export function FollowButton({user: {id, username, following}, isOnVideo}: Props) {
  const box = useStyles()
  const translate = useTranslate()
  const {isFollowed, isBusy, toggle} = useSocialFollow(id, following)
  const words = translate(isFollowed ? 'Following' : 'Follow')
  return (
    <Touchable
      style={styles.touch}
      aria-label={`${words}, @${username}`}
      aria-busy={isBusy}
      isOn={isFollowed}
      onPress={() => void toggle()}
    >
      <View style={[box.box, isOnVideo && box.onVideo]}>
        <Text type="name" tone={isOnVideo ? 'white' : 'main'} style={box.text}>
          {words}
        </Text>
      </View>
    </Touchable>
  )
}
