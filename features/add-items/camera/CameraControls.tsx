import {StyleSheet, Text, View, type StyleProp, type ViewStyle} from 'react-native'

import type {CameraDevice} from '@/platform/cameraTypes'
import {FlashIcon} from '@/ui/icons/FlashIcon'
import {FlashOffIcon} from '@/ui/icons/FlashOffIcon'
import {MoonIcon} from '@/ui/icons/MoonIcon'
import {SwitchCameraIcon} from '@/ui/icons/SwitchCameraIcon'
import {colors} from '@/ui/theme/colors'
import {typeStyles} from '@/ui/theme/fonts'
import {CONTENT_SPACING} from './cameraKit'
import {RoundButton} from './RoundButton'
import type {CameraSettings} from './useCameraSettings'

type Props = {device?: CameraDevice; settings: CameraSettings; style?: StyleProp<ViewStyle>}

const styles = StyleSheet.create({
  column: {gap: CONTENT_SPACING},
  text: {...typeStyles.smallName, lineHeight: 13, textAlign: 'center', color: colors.white},
  off: {textDecorationLine: 'line-through'},
})

/** What can be set on this camera, from top to bottom. */
export function CameraControls({device, settings: {values, toggle}, style}: Props) {
  const {flash, fps, hdr, boostsLowLight} = values
  return (
    <View style={[styles.column, style]}>
      <RoundButton label="Switch Camera" onPress={toggle.position}>
        <SwitchCameraIcon color={colors.white} />
      </RoundButton>
      {device?.hasFlash && (
        <RoundButton label="Flash" isOn={flash === 'on'} onPress={toggle.flash}>
          {flash === 'on' ? <FlashIcon color={colors.white} filled /> : <FlashOffIcon color={colors.white} />}
        </RoundButton>
      )}
      {device?.isFast && (
        <RoundButton label={`${fps} Frames a Second`} onPress={toggle.fps}>
          <Text style={styles.text}>{`${fps}\nFPS`}</Text>
        </RoundButton>
      )}
      {device?.hasPhotoHdr && (
        <RoundButton label="HDR" isOn={hdr} onPress={toggle.hdr}>
          <Text style={[styles.text, !hdr && styles.off]}>HDR</Text>
        </RoundButton>
      )}
      {device?.canBoostLowLight && (
        <RoundButton label="Low Light" isOn={boostsLowLight} onPress={toggle.lowLight}>
          <MoonIcon color={colors.white} filled={boostsLowLight} />
        </RoundButton>
      )}
    </View>
  )
}
