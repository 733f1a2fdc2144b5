import type {ListedItem} from '@/api/records/items'
import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {useNavigate} from '@/ui/navigate'
import {firstAction, type GuideBlockProps} from '../guide'
import {HeaderButton} from './HeaderButton'
import {ProductGallery} from './ProductGallery'

/** What is liked most just now; the block's own things show until the newest come. */
export function TrendingNow(props: GuideBlockProps<ListedItem>) {
  const navigate = useNavigate()
  const {record} = useRecord(api.getTrendingNow, {version: '3.7'})
  const discover = () => <HeaderButton title="Discover" onPress={() => navigate('MainScreen', {tab: 'new'})} />
  return (
    <ProductGallery
      {...props}
      items={record?.blocks?.[0]?.items ?? props.block.items ?? []}
      title="Trending Now"
      name="RECOMMENDATIONS_NEW_GUIDE"
      action={firstAction(props.block)}
      right={discover}
    />
  )
}
