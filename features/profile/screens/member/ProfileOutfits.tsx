import {withQuery} from '@/api/route'
import {api} from '@/api/table'
import {OutfitsGrid} from '@/features/stylings/OutfitsGrid'
import {usePagedList} from '@/ui/lists/usePagedList'

/** What a member wears together. */
export function ProfileOutfits({username}: {username: string}) {
  return <OutfitsGrid list={usePagedList(page => withQuery(api.stylings, {username, page, per_page: 10}))} />
}
