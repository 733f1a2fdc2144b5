import type {ContentBlock} from '@/api/records/blocks'
import type {ListedItem} from '@/api/records/items'
import {useAppSize} from '@/ui/frame/useAppSize'
import {BlockCard} from '../parts/BlockCard'
import {BlockGallery} from '../parts/BlockGallery'
import {BlockHeader} from '../parts/BlockHeader'
import {CardSkeletons} from '../parts/CardSkeletons'
import {StaticRows} from '../parts/StaticRows'
import {rowsOf, typeOf} from '../shownBlocks'

const mint = ['#C7EED8', '#C7E5F9'] as const

/** What is new or much looked at, in a card of its own. */
export function NewHomeTrendingNew({block}: {block: ContentBlock<ListedItem>}) {
  const {width} = useAppSize()
  const type = typeOf(block)
  return (
    <BlockCard>
      <BlockHeader block={block} />
      {block.items?.length ? (
        <BlockGallery block={block} guideBlockName={type} blockTypeName={type} />
      ) : (
        <CardSkeletons width={width / 2 + 30} />
      )}
      <StaticRows rows={rowsOf(block)} colors={mint} />
    </BlockCard>
  )
}
