import {StyleSheet, View} from 'react-native'

import {Button} from '@/ui/forms/Button'
import {Image} from '@/ui/images/Image'
import {colors} from '@/ui/theme/colors'
import {radius, size, space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  // The word itself stands at the page's margin.
  close: {alignSelf: 'flex-start', minWidth: size.touch, marginLeft: -space.s, marginTop: space.m},
  picture: {
    width: 150,
    height: 150,
    alignSelf: 'center',
    marginTop: -space.l,
    borderRadius: radius.picture,
    backgroundColor: colors.picture,
  },
})

/** Above the sheets about one product: the way out, and its picture. */
export const SheetHead = ({picture, onClose}: {picture?: string | null; onClose: () => void}) => (
  <View>
    <Button kind="quiet" title="Close" style={styles.close} onPress={onClose} />
    <Image style={styles.picture} source={picture} contentFit="cover" priority="high" alt="" />
  </View>
)
