import type {ContentBlock} from '@/api/records/blocks'
import type {ListedItem} from '@/api/records/items'
import {useBlockLink} from '@/features/blocks/useBlockLink'
import {useAppSize} from '@/ui/frame/useAppSize'
import {BlockGallery} from '../parts/BlockGallery'
import {CardSkeletons} from '../parts/CardSkeletons'
import {GreySection} from '../parts/GreySection'
import {typeOf} from '../shownBlocks'

/** Things that many look at. */
export function NewHomeTrending({block}: {block: ContentBlock<ListedItem>}) {
  const {title, description, link} = block.meta_data ?? {}
  const {width} = useAppSize()
  const follow = useBlockLink()
  const type = typeOf(block)
  return (
    <GreySection
      title={title}
      description={description}
      more={{title: 'See All', onPress: () => follow({link}, 'untyped')}}
    >
      {block.items?.length ? (
        <BlockGallery block={block} guideBlockName={type} blockTypeName={type} />
      ) : (
        <CardSkeletons width={width / 2 - 60} />
      )}
    </GreySection>
  )
}
