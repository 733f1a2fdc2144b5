import type {ContentBlock} from '@/api/records/blocks'
import type {ListedItem} from '@/api/records/items'
import {SectionHeader} from '@/features/blocks/SectionHeader'
import {useAppSize} from '@/ui/frame/useAppSize'
import {BlockCard} from '../parts/BlockCard'
import {BlockGallery} from '../parts/BlockGallery'
import {CardSkeletons} from '../parts/CardSkeletons'
import {StaticRows} from '../parts/StaticRows'
import {extrasOf, rowsOf, typeOf} from '../shownBlocks'

const mint = ['#C7EED8', '#C7E5F9'] as const

/** What is new or much looked at, in a card of its own. */
export function NewHomeTrendingNew({block}: {block: ContentBlock<ListedItem>}) {
  const {title, description, link} = block.meta_data ?? {}
  const {width} = useAppSize()
  const type = typeOf(block)
  return (
    <BlockCard>
      <SectionHeader
        title={title}
        description={description}
        icon={extrasOf(block).headerIcon}
        blockTypeName={type}
        bgStoreColor="transparent"
        action={link?.screen ? {link} : undefined}
      />
      {block.items?.length ? (
        <BlockGallery block={block} guideBlockName={type} blockTypeName={type} />
      ) : (
        <CardSkeletons width={width / 2 + 30} />
      )}
      <StaticRows rows={rowsOf(block)} colors={mint} />
    </BlockCard>
  )
}
