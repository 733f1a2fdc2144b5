import type {Ref} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'

import type {OutfitLayer} from '@/api/records/stylings'
import {Spinner} from '@/ui/frame/Spinner'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {HangerIcon} from '@/ui/icons/HangerIcon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'
import {isLive, keyOf, type Placement} from './layers'
import {LayerView} from './LayerView'

type Props = {
  ref: Ref<View>
  layers: readonly OutfitLayer[]
  /** Of the canvas. */
  width: number
  pictureWidth: number
  selected?: number
  onSelect: (at?: number) => void
  onPlace: (at: number, styles: Placement) => void
  /** Hears of each picture whether it is there now, or can't be had. */
  onDraw: (path: string, isThere: boolean) => void
  /** More pictures are on their way. */
  isBusy: boolean
  /** It is being saved as it is. */
  isLocked: boolean
}

const names = {IMAGE: 'Photo', ITEM: 'Item', WISHLIST_ITEM: 'Wish'}

const styles = StyleSheet.create({
  canvas: {overflow: 'hidden', backgroundColor: colors.picture},
  hint: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: space.l},
  // The ground is as light in the dark theme.
  words: {color: colors.ink},
  busy: {position: 'absolute', alignItems: 'center', justifyContent: 'center', zIndex: 9999},
})

/** Where an outfit is laid out. What it holds is its picture, so nothing else may be drawn in it. */
export function Canvas({
  ref,
  layers,
  width,
  pictureWidth,
  selected,
  onSelect,
  onPlace,
  onDraw,
  isBusy,
  isLocked,
}: Props) {
  const translate = useTranslate()
  return (
    <View style={{width, alignSelf: 'center'}} pointerEvents={isLocked ? 'none' : 'auto'}>
      <View ref={ref} collapsable={false} style={[styles.canvas, {width, height: width * 1.3}]}>
        <Pressable style={StyleSheet.absoluteFill} aria-hidden tabIndex={-1} onPress={() => onSelect()} />
        {!isBusy && !layers.some(isLive) && (
          <View style={styles.hint} pointerEvents="none">
            <HangerIcon size={70} color={colors.accent} />
            <Text type="body" style={styles.words}>
              {translate('Add photos or items to begin.')}
            </Text>
          </View>
        )}
        {layers.map(
          (layer, at) =>
            isLive(layer) && (
              <LayerView
                key={keyOf(layer)}
                layer={layer}
                width={pictureWidth}
                label={`${translate(names[layer.type])} ${layer.zIndex}`}
                isSelected={at === selected}
                onSelect={() => onSelect(at)}
                onPlace={placement => onPlace(at, placement)}
                onDraw={isThere => onDraw(layer.path, isThere)}
              />
            ),
        )}
      </View>
      {isBusy && (
        <View style={[styles.busy, {width, height: width}]}>
          <Spinner size="large" />
        </View>
      )}
    </View>
  )
}
