import type {ContentBlock} from '@/api/records/blocks'
import type {HomeLogo} from '@/api/records/home'
import {SectionHeader} from '@/features/blocks/SectionHeader'
import {useLog} from '@/lib/useLog'
import {BlockCard} from '../parts/BlockCard'
import {LogoRow} from '../parts/LogoRow'
import {extrasOf, typeOf} from '../shownBlocks'

/** Brands whose pre-loved things are for sale. */
export function NewHomeMarketplace({block}: {block: ContentBlock<HomeLogo>}) {
  const {title, description, link} = block.meta_data ?? {}
  const type = typeOf(block)
  const log = useLog()
  const logItem = ({name, link_type, link: target}: HomeLogo) => {
    if (link_type !== 'EXTERNAL') return
    const tapped = {url: target?.path, tap_element: name || null, tap_element_id: `${type}_ITEM`}
    log('open_browser', {place: 'Home', component: 'NewHomeMarketplace', ...tapped})
  }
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
      <LogoRow items={block.items} onFollow={logItem} />
    </BlockCard>
  )
}
