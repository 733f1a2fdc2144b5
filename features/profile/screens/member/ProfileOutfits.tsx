import {api} from '@/api/worker'
import {OutfitsGrid} from '@/features/stylings/OutfitsGrid'
import {isOutfit} from '@/lib/isOutfit'
import {useOnly} from '@/ui/lists/useOnly'
import {usePagedList} from '@/ui/lists/usePagedList'

const perPage = 10

/** What a member wears together. */
export function ProfileOutfits({username}: {username: string}) {
  const stylings = usePagedList(page => api.getStylings(page, perPage, {username}))
  return <OutfitsGrid list={useOnly(stylings, isOutfit)} />
}
