import {Platform, StyleSheet, View} from 'react-native'

import type {LibraryAsset} from '@/platform/library'
import {CheckIcon} from '@/ui/icons/CheckIcon'
import {VideoIcon} from '@/ui/icons/VideoIcon'
import {colors} from '@/ui/theme/colors'
import {radius} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {Image} from '@/ui/images/Image'
import {Clip} from '@/ui/video/Clip'

type Props = {
  asset: LibraryAsset
  side: number
  isSelected: boolean
  onPress: () => void
  onLongPress: () => void
}

const styles = StyleSheet.create({
  cell: {borderRadius: radius.field, overflow: 'hidden', backgroundColor: colors.white},
  badge: {position: 'absolute', top: 7.5, right: 7.5},
  check: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.behindSheet,
  },
})

// Phones give a clip's first picture as a picture.
const isBrowser = Platform.OS === 'web'

/** A photo or clip of the device, to choose. A long press shows it large. */
export function AssetCell({asset: {node}, side, isSelected, onPress, onLongPress}: Props) {
  const {uri, filename} = node.image
  const isClip = node.type.includes('video')
  return (
    <Touchable
      style={[styles.cell, {width: side, height: side}]}
      aria-label={filename ?? node.id}
      isOn={isSelected}
      onPress={onPress}
      onLongPress={onLongPress}
    >
      {isClip && isBrowser ? (
        <Clip uri={uri} isPlaying={false} isMuted />
      ) : (
        <Image style={StyleSheet.absoluteFill} source={uri} recyclingKey={node.id} contentFit="cover" alt="" />
      )}
      {isClip && (
        <View style={styles.badge}>
          <VideoIcon size={15} color={colors.pictureSign} />
        </View>
      )}
      {isSelected && (
        <View style={styles.check}>
          <CheckIcon size={25} color={colors.white} />
        </View>
      )}
    </Touchable>
  )
}
