import type {ContentBlock} from '@/api/records/blocks'
import type {HomeOption} from '@/api/records/home'

export const typeOf = ({meta_data}: ContentBlock) => meta_data?.block_type_name ?? ''

const optionsType = 'NEW_HOME_OPTIONS_CAROUSEL'
export const optionsOf = (blocks: readonly ContentBlock[]) =>
  (blocks.find(block => typeOf(block) === optionsType)?.items ?? []) as HomeOption[]

/** The blocks of the chosen group, among them the options to choose another one. */
export const inGroup = (blocks: readonly ContentBlock[], group?: string) =>
  group === undefined
    ? blocks
    : blocks.filter(block => block.meta_data?.group_block_type_name === group || typeOf(block) === optionsType)

/** Shows the items that were loaded for a block in place of its own, unless there are none. */
export const withList = (block: ContentBlock, lists: Record<string, readonly unknown[]>): ContentBlock => {
  const items = lists[typeOf(block)]
  return items?.length ? {...block, items: [...items]} : block
}

/** Where a block leads as a whole: to a screen, else to an outside page. */
export const headerLink = ({meta_data}: ContentBlock) => {
  const link = meta_data?.link
  return {link, link_type: link?.path && !link.screen ? ('EXTERNAL' as const) : ('INSIDE' as const)}
}

/** What a block says and offers beside its items. */
export const rowsOf = ({static_data}: ContentBlock) => (Array.isArray(static_data) ? static_data : [])
export const extrasOf = ({static_data}: ContentBlock) => (Array.isArray(static_data) ? undefined : static_data) ?? {}
