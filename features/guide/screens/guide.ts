import type {ContentBlock} from '@/api/records/blocks'
import type {CardHost} from '@/features/wall/host'

/** What the guide does for its blocks. */
export type GuideHost = {
  /** Opens an outside page, which guests need an account for. */
  openPage: (url: string, id?: Parameters<NonNullable<CardHost['openShop']>>[1]) => void
  sheets: Pick<CardHost, 'openThreeDots' | 'sendToMember'>
}
export type GuideBlockProps<Item = unknown> = {block: ContentBlock<Item>; guide: GuideHost}

export const firstAction = ({meta_data}: ContentBlock) => meta_data?.actions?.[0]
