import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import type {Brand} from '@/api/records/startup'
import type {Id} from '@/api/route'
import {BrandStrip} from '@/features/blocks/BrandStrip'
import {Shimmer} from '@/ui/lists/Shimmer'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

export type FeedHeaderProps = {
  /** In the server's own words, like the description. */
  title?: string
  description?: string
  /** Both are still to come. */
  isLoading?: boolean
  /** The brands show in a block of the type "SELECTED_BRANDS". */
  blockTypeName?: string
  bannerItems?: readonly Brand[]
  selectedBrandId?: Id
  onBrandPress?: (id: Id, name: string) => void
  /** Stands at the upper right. */
  additionalRightElement?: () => ReactNode
}

const styles = StyleSheet.create({
  header: {gap: space.l, paddingVertical: space.m},
  top: {flexDirection: 'row', gap: space.m, paddingHorizontal: space.page},
  texts: {flex: 1, gap: space.s},
})

/** What a feed is about, with the brands that it begins with. */
export function FeedHeader({title, description, isLoading, blockTypeName, bannerItems, ...on}: FeedHeaderProps) {
  const {selectedBrandId, onBrandPress, additionalRightElement} = on
  return (
    <View style={styles.header}>
      <View style={styles.top}>
        <View style={styles.texts}>
          {isLoading && (
            <>
              <Shimmer width={140} height={24} />
              <Shimmer width={220} height={20} />
            </>
          )}
          {!!title && <Text type="heading">{title}</Text>}
          {!!description && (
            <Text type="body" tone="secondary">
              {description}
            </Text>
          )}
        </View>
        {additionalRightElement?.()}
      </View>
      {blockTypeName === 'SELECTED_BRANDS' && !!bannerItems?.length && (
        <BrandStrip
          brands={[...bannerItems]}
          size={68}
          selectedId={selectedBrandId}
          onPress={onBrandPress && (({id, name}) => onBrandPress(id, name))}
        />
      )}
    </View>
  )
}
