import {StyleSheet} from 'react-native'

import {ChosenCover} from '@/ui/images/ChosenCover'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {name: string; path?: string | null; isPicked: boolean; disabled?: boolean; onPress: () => void}

const styles = StyleSheet.create({
  tile: {
    aspectRatio: 1,
    margin: space.gap / 2,
    borderRadius: radius.picture,
    overflow: 'hidden',
  },
  picture: {width: '100%', height: '100%', backgroundColor: colors.picture},
})

export const PickTile = ({name, path, isPicked, ...touchable}: Props) => (
  <Touchable style={styles.tile} aria-label={name} isOn={isPicked} {...touchable}>
    <Image
      style={styles.picture}
      source={path || imageConstants.noPicture}
      recyclingKey={path ?? ''}
      contentFit="cover"
      alt=""
    />
    {isPicked && <ChosenCover />}
  </Touchable>
)
