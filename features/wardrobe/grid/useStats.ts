import {useState} from 'react'

import type {WardrobeStats} from '@/api/records/wardrobe'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import type {FilterCounts} from '../sort/WardrobeFilters'

const countsOf = ({items, resell, swap, donate, recycle}: WardrobeStats): FilterCounts => ({
  all: items,
  resell: resell.active,
  swap: swap.active,
  donate,
  charity: resell.charity,
  recycle,
  sold: resell.sold,
  swapped: swap.swapped,
})

/** How many items of the own wardrobe stand under each filter. */
export const useStats = () => {
  const {send} = useServer()
  const [stats, setStats] = useState<FilterCounts>({})
  return {
    stats,
    getWardrobeStats: async () => {
      const answer = await send('GET', api.wardrobeStats, {silent: true})
      if (answer.ok) setStats(countsOf(answer.data))
    },
  }
}
