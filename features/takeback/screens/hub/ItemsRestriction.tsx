import {StyleSheet, View} from 'react-native'

import type {AcceptedItem} from '@/api/records/takeback'
import {Image} from '@/ui/images/Image'
import {Text} from '@/ui/Text'
import {useAppSize} from '@/ui/frame/useAppSize'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  box: {gap: space.l, alignItems: 'center'},
  centred: {textAlign: 'center'},
  part: {gap: space.m, alignItems: 'center'},
  heading: {textTransform: 'uppercase'},
  items: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: space.m},
  item: {alignItems: 'center', gap: space.s},
})

type Props = {acceptedItems?: readonly AcceptedItem[]; nonAcceptedItems?: readonly AcceptedItem[]}

/** What a parcel may hold, and how big it may be. */
export function ItemsRestriction({acceptedItems = [], nonAcceptedItems = []}: Props) {
  const quarter = useAppSize().width / 4
  const part = (heading: string, items: readonly AcceptedItem[]) =>
    !!items.length && (
      <View style={styles.part}>
        <Text type="name" style={styles.heading}>
          {heading}
        </Text>
        <View style={styles.items}>
          {items.map(({name, logo}) => (
            <View key={name} style={[styles.item, {width: quarter - 25}]}>
              <Image source={logo} contentFit="contain" style={{width: quarter - 35, aspectRatio: 1}} alt="" />
              <Text type="note" style={styles.centred}>
                {name}
              </Text>
            </View>
          ))}
        </View>
      </View>
    )
  return (
    <View style={styles.box}>
      <View style={styles.part}>
        <Text type="heading" style={styles.centred}>
          Pack your unwanted clothes into a parcel!
        </Text>
        <Text type="body" tone="secondary" style={styles.centred}>
          Your parcel should not exceed 50x30x30cm and 10kg.
        </Text>
      </View>
      {part('We accept', acceptedItems)}
      {part('We do not accept', nonAcceptedItems)}
    </View>
  )
}
