import {StyleSheet, View} from 'react-native'

import {IconButton} from '@/ui/forms/IconButton'
import {useAppSize} from '@/ui/frame/useAppSize'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {Image} from '@/ui/images/Image'
import {OnPicture} from '@/ui/images/OnPicture'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import type {PostEntry} from './entries'

type Props = {entries: readonly PostEntry[]; onRemove: (entry: PostEntry) => void}

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: space.s},
  tile: {aspectRatio: 1, borderRadius: radius.picture, overflow: 'hidden'},
  picture: {flex: 1, backgroundColor: colors.picture},
  remove: {position: 'absolute', top: 0, right: 0},
})

/** The pictures and items of a post that is being written. */
export function EntryGrid({entries, onRemove}: Props) {
  const width = (useAppSize().width - 2 * space.page - 2 * space.s) / 3
  return (
    <View style={styles.grid}>
      {entries.map((entry, at) => (
        <View key={`${entry.kind}${entry.id}`} style={[styles.tile, {width}]}>
          <Image source={entry.imageUrl} style={styles.picture} contentFit="cover" alt="" />
          <IconButton label="Remove" of={String(at + 1)} style={styles.remove} onPress={() => onRemove(entry)}>
            <OnPicture size={24}>
              <CloseIcon size={12} color={colors.white} />
            </OnPicture>
          </IconButton>
        </View>
      ))}
    </View>
  )
}
