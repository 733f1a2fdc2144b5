import type {ReactNode} from 'react'
import {View} from 'react-native'

import type {BlockData} from '@/api/records/blocks'
import type {ListedItem} from '@/api/records/items'
import {SectionHeader} from '@/features/blocks/SectionHeader'
import {RecomendationsPostGallery} from '@/features/wall/gallery/RecomendationsPostGallery'
import {useBlockHost} from '@/features/wall/useBlockHost'
import {radius, space, themed} from '@/ui/theme/themed'
import {slidesOf, type GuideBlockProps} from '../guide'

type Props = GuideBlockProps<ListedItem> & {
  items: readonly ListedItem[]
  title: string
  /** The name by which the next cards are asked for. */
  name: string
  action?: NonNullable<BlockData['actions']>[number]
  right?: () => ReactNode
}

const useStyles = themed(theme => ({
  card: {borderRadius: radius.sheet, paddingBottom: space.l, backgroundColor: theme.homeGrayBackground},
}))

/** Products as cards to like, comment, send and wish for. */
export function ProductGallery({block, guide, items, title, name, action, right}: Props) {
  const styles = useStyles()
  const {host} = useBlockHost(block, 'HOME')
  return (
    <View style={styles.card}>
      <SectionHeader
        title={title}
        details={slidesOf(block)}
        action={action}
        rightRedirection={right}
        bgStoreColor="transparent"
      />
      <RecomendationsPostGallery
        items={items}
        guideBlockName={name}
        host={{...host, ...guide.sheets, openShop: guide.openPage}}
        sessionActionView="HOME"
        showWishlistIcon
        allowToLike
        allowToComment
        allowToShare
      />
    </View>
  )
}
