import {StyleSheet, View} from 'react-native'

import {CloseIcon} from '@/ui/icons/CloseIcon'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'
import {Overlay} from '@/ui/overlay/Overlay'
import {FullScreenVideo} from '@/ui/video/FullScreenVideo'
import {Touchable} from '@/ui/Touchable'
import {useCloseTip} from './useCloseTip'

const styles = StyleSheet.create({cross: {position: 'absolute', top: space.l, right: space.l}})

/** A tip told by a video. A tap anywhere closes it, and so does its end. */
export function TipVideo({uri}: {uri: string}) {
  const close = useCloseTip()
  return (
    <Overlay order={31}>
      <FullScreenVideo uri={uri} onVideoEnd={close}>
        <Touchable style={StyleSheet.absoluteFill} aria-label="Close" onPress={close}>
          <View style={styles.cross}>
            <CloseIcon size={18} color={colors.white} />
          </View>
        </Touchable>
      </FullScreenVideo>
    </Overlay>
  )
}
