import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {mediaUrl} from '@/platform/files'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {Image} from '@/ui/images/Image'

type Props = {frames: readonly string[]; selected: number; onSelect: (at: number) => void}

const styles = StyleSheet.create({
  strip: {gap: space.m, paddingHorizontal: space.gap},
  frame: {width: 100, height: 100, borderRadius: 8, borderWidth: 3, borderColor: '#ccc', overflow: 'hidden'},
  selected: {borderColor: colors.accent},
  picture: {flex: 1},
})

/** The pictures of a clip, one for each second. */
export function FrameStrip({frames, selected, onSelect}: Props) {
  const translate = useTranslate()
  // Each clip's pictures have the names of the last one's.
  const [shownSince] = useState(Date.now)
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {frames.map((frame, at) => (
        <Touchable
          key={frame}
          style={[styles.frame, at === selected && styles.selected]}
          aria-label={`${translate('Photo')} ${at + 1}`}
          isOn={at === selected}
          onPress={() => onSelect(at)}
        >
          <Image
            style={styles.picture}
            source={{uri: mediaUrl(frame), cacheKey: `${frame} ${shownSince}`}}
            priority="high"
            contentFit="cover"
            alt=""
          />
        </Touchable>
      ))}
    </ScrollView>
  )
}
