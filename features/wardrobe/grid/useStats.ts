import {useState} from 'react'

import type {WardrobeStats} from '@/api/records/wardrobe'
import {deviceHeaders} from '@/api/headers'
import {useHttpClient} from '@/api/useHttpClient'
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
  const {sendRequest, apiRoutes} = useHttpClient({silent: true})
  const [stats, setStats] = useState<FilterCounts>({})
  return {
    stats,
    getWardrobeStats: async () => {
      const answer = await sendRequest(apiRoutes.wardrobeStats, 'GET', null, null, deviceHeaders(), false, false)
      if (answer) setStats(countsOf(answer))
    },
  }
}
