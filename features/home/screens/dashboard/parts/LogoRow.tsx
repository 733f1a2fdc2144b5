import {FlatList, StyleSheet} from 'react-native'

import type {HomeLogo} from '@/api/records/home'
import {useBlockLink} from '@/features/blocks/useBlockLink'
import {Shimmer} from '@/ui/lists/Shimmer'
import {colors} from '@/ui/theme/colors'
import {shadow, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {Image} from '@/ui/images/Image'

type Props = {
  /** Missing until they have come. */
  items?: HomeLogo[]
  onFollow: (item: HomeLogo) => void
  onScroll?: () => void
}

const width = 55
const styles = StyleSheet.create({
  row: {gap: space.l, paddingHorizontal: space.page, paddingTop: space.s, paddingBottom: space.l},
  logo: {borderRadius: width / 2, boxShadow: shadow.card},
  picture: {width, height: width, borderRadius: width / 2, backgroundColor: colors.white},
})

/** A row that is this full doesn't scroll. */
const full = 5

/** People and brands as round pictures. Places that are still free shimmer. */
export function LogoRow({items, onFollow, onScroll}: Props) {
  const follow = useBlockLink()
  const free = items ? Math.max(full - items.length, 0) : full + 1
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEnabled={(items?.length ?? 0) > full}
      contentContainerStyle={styles.row}
      data={[...(items ?? []), ...Array.from({length: free}, () => undefined)]}
      keyExtractor={(item, at) => `${item?.id ?? ''}-${at}`}
      onScroll={onScroll}
      scrollEventThrottle={100}
      renderItem={({item}) =>
        item ? (
          <Touchable
            style={styles.logo}
            aria-label={item.name ?? item.username}
            onPress={() => {
              follow(item, 'entry')
              onFollow(item)
            }}
          >
            <Image source={item.avatar || item.logo} style={styles.picture} priority="high" alt="" />
          </Touchable>
        ) : (
          <Shimmer width={width} height={width} radius={width / 2} />
        )
      }
    />
  )
}
