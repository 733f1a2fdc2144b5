import type {ContentBlock} from '@/api/records/blocks'
import type {CardHost} from '@/features/wall/host'

/** What the guide does for its blocks. */
type GuideHost = {
  /** Opens an outside page, which guests need an account for. */
  openPage: (url: string, id?: Parameters<NonNullable<CardHost['openShop']>>[1]) => void
  sheets: Pick<CardHost, 'openThreeDots' | 'sendToMember'>
}
export type GuideBlockProps<Item = unknown> = {block: ContentBlock<Item>; guide: GuideHost}

/** For the head of a block. The server's slides bring a text, too, which this page doesn't show. */
export const slidesOf = ({meta_data}: ContentBlock) => meta_data?.details?.map(({title}) => ({title}))

export const firstAction = ({meta_data}: ContentBlock) => meta_data?.actions?.[0]
