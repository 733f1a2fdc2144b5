import type {ContentBlock} from '@/api/records/blocks'
import {SectionHeader} from '@/features/blocks/SectionHeader'
import {extrasOf, typeOf} from '../shownBlocks'

/** What a block in a card is about, and the way to all of it. */
export function BlockHeader({block}: {block: ContentBlock}) {
  const {title, description, link} = block.meta_data ?? {}
  return (
    <SectionHeader
      title={title}
      description={description}
      icon={extrasOf(block).headerIcon}
      blockTypeName={typeOf(block)}
      bgStoreColor="transparent"
      action={link?.screen ? {link} : undefined}
    />
  )
}
