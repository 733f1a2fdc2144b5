import {StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {CheckIcon} from '@/ui/icons/CheckIcon'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {colors} from '@/ui/theme/colors'
import {size} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import type {Find} from './finds'

type Props = {find: Find; onOpen: (url: string) => void; onToggle: () => void}

const styles = StyleSheet.create({
  tile: {width: `${100 / 3}%`, aspectRatio: 1, padding: 1},
  fill: {flex: 1},
  picture: {flex: 1, backgroundColor: colors.picture},
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: size.touch,
    height: size.touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mark: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.placeholder,
    backgroundColor: colors.white,
  },
  picked: {borderColor: '#9ce2a0', backgroundColor: '#9ce2a0'},
})

/** A product from a shop: its picture leads to its page, the mark in the corner picks it. */
export function FindTile({find: {name, url, image, isPicked}, onOpen, onToggle}: Props) {
  const translate = useTranslate()
  const label = name || translate('Item')
  return (
    <View style={styles.tile}>
      <Touchable style={styles.fill} aria-label={label} onPress={url ? () => onOpen(url) : undefined}>
        <Image source={image || imageConstants.noPicture} style={styles.picture} contentFit="cover" alt="" />
      </Touchable>
      <Touchable style={styles.corner} role="checkbox" aria-checked={isPicked} aria-label={label} onPress={onToggle}>
        <View style={[styles.mark, isPicked && styles.picked]}>
          {isPicked && <CheckIcon size={16} color={colors.ink} />}
        </View>
      </Touchable>
    </View>
  )
}
