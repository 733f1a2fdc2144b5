import {ActivityIndicator, StyleSheet, View} from 'react-native'

import type {UploadedPicture} from '@/api/records/items'
import {IconButton} from '@/ui/forms/IconButton'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {PlusIcon} from '@/ui/icons/PlusIcon'
import {VideoIcon} from '@/ui/icons/VideoIcon'
import {SortableGrid} from '@/ui/lists/SortableGrid'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {Image} from '@/ui/images/Image'

type Props = {
  formattedImages: readonly UploadedPicture[]
  onSortEnd: (from: number, to: number) => void
  handleDeleteImage: (path: string) => void
  /** Something is being uploaded. */
  customLoader?: boolean
  openCameraRoll: () => void
}

const margin = 2
const styles = StyleSheet.create({
  grid: {paddingHorizontal: 18, gap: space.m, paddingBottom: space.l},
  note: {marginLeft: margin},
  cell: {margin, borderRadius: radius.field, overflow: 'hidden', backgroundColor: colors.picture},
  add: {alignItems: 'center', justifyContent: 'center', backgroundColor: colors.accent},
  delete: {
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
    padding: 5,
    paddingHorizontal: 5,
  },
  cross: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  video: {position: 'absolute', top: 6, left: 6},
})

const addTile = {className: 'add-new-photo', path: 'add-new-photo'} as const
type Cell = UploadedPicture | typeof addTile
const isAddTile = (cell?: Cell) => !!cell && 'className' in cell

/** The item's photos, three in a row, put in order by dragging. After them stands the tile that adds more. */
export function CustomDropzone({formattedImages, onSortEnd, handleDeleteImage, customLoader, openCameraRoll}: Props) {
  const translate = useTranslate()
  const {width} = useAppSize()
  const cells: Cell[] = [...formattedImages, addTile]
  const side = (width - 48) / 3
  const size = {width: side, height: side}

  return (
    <View style={styles.grid}>
      <Text type="note" tone="secondary" style={styles.note}>
        {translate('The first photo is a thumbnail')}
      </Text>
      <View style={{height: Math.ceil(cells.length / 3) * (side + 2 * margin)}}>
        <SortableGrid
          data={cells}
          numColumns={3}
          scrollEnabled={false}
          keyExtractor={({path}) => path}
          extraData={customLoader}
          onSortEnd={onSortEnd}
          canMove={(from, to) => !isAddTile(cells[from]) && !isAddTile(cells[to])}
          renderItem={({item: cell, index}) =>
            isAddTile(cell) ? (
              <Touchable
                style={[styles.cell, styles.add, size]}
                aria-label={translate('Add Photos')}
                aria-busy={customLoader}
                onPress={openCameraRoll}
              >
                {customLoader ? (
                  <ActivityIndicator color={colors.white} />
                ) : (
                  <PlusIcon size={32} color={colors.white} />
                )}
              </Touchable>
            ) : (
              <View style={[styles.cell, size]}>
                <Image style={StyleSheet.absoluteFill} source={cell.path} contentFit="cover" alt="" />
                {'video' in cell && !!cell.video && (
                  <View style={styles.video}>
                    <VideoIcon size={15} color={colors.pictureSign} />
                  </View>
                )}
                <IconButton
                  label="Delete photo"
                  of={String(index + 1)}
                  style={styles.delete}
                  onPress={() => handleDeleteImage(cell.path)}
                >
                  <View style={styles.cross}>
                    <CloseIcon size={12} color={colors.ink} />
                  </View>
                </IconButton>
              </View>
            )
          }
        />
      </View>
    </View>
  )
}
