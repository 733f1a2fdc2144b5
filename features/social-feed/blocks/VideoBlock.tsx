import {StyleSheet, View} from 'react-native'

import type {SocialFeedItem} from '@/api/records/social-feed'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {SoundIcon} from '@/ui/icons/SoundIcon'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {PosterClip} from '../videos/PosterClip'
import {useCover} from '../videos/useCover'
import type {CartHandler} from './SocialBlock'
import {ShopButton} from './ShopButton'
import {CornerButton} from './CornerButton'

type Props = {
  item: SocialFeedItem & {video: string}
  isVideoPaused?: boolean
  muted?: boolean
  /** The sound is turned on and off here; without it there is no button for it. */
  onMutedPress?: () => void
  cartHandler?: CartHandler
  onPress?: () => void
}

const styles = StyleSheet.create({
  block: {marginHorizontal: space.page},
  video: {
    aspectRatio: 1 / 1.777,
    borderRadius: radius.card,
    overflow: 'hidden',
    backgroundColor: '#e3e2df',
  },
})

/** A video that plays while it is in view. */
export function VideoBlock({item, isVideoPaused = false, muted = false, onMutedPress, cartHandler, onPress}: Props) {
  const translate = useTranslate()
  const poster = useCover(item)
  const {type, video, video_id} = item
  const isSilent = muted || type === 'ITEM'
  return (
    <View style={styles.block}>
      <Touchable style={styles.video} aria-label={translate('Video')} onPress={onPress}>
        <PosterClip
          uri={video}
          poster={poster}
          isPlaying={!isVideoPaused}
          isMuted={isSilent}
          onSilenced={isSilent ? undefined : onMutedPress}
        />
      </Touchable>
      {cartHandler && !!video_id && type !== 'ITEM' && type !== 'GUIDE' && (
        <ShopButton isAbove onPress={() => cartHandler(video_id, 'video')} />
      )}
      {onMutedPress && type !== 'ITEM' && (
        <CornerButton
          label="Sound"
          isOn={!muted}
          icon={<SoundIcon isOff={muted} size={18} color={colors.white} />}
          onPress={onMutedPress}
        />
      )}
    </View>
  )
}
