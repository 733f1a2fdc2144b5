import {StyleSheet, View} from 'react-native'

import type {GuideLinkItem} from '@/api/records/guide'
import {Image} from '@/ui/images/Image'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {items: readonly GuideLinkItem[]; onPress: (item: GuideLinkItem) => void}

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: space.l, paddingHorizontal: space.m},
  cell: {width: '25%', alignItems: 'center', gap: space.s, paddingHorizontal: space.s},
  picture: {width: 55, aspectRatio: 1},
  title: {textAlign: 'center'},
})

/** Pictures with a caption, four in a row. */
export const MenuGrid = ({items, onPress}: Props) => (
  <View style={styles.grid}>
    {items.map(item => (
      <Touchable key={item.id} style={styles.cell} aria-label={item.title} onPress={() => onPress(item)}>
        <Image source={item.img} style={styles.picture} contentFit="contain" alt="" />
        <Text type="tag" style={styles.title}>
          {item.title}
        </Text>
      </Touchable>
    ))}
  </View>
)
