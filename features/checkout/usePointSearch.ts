import {useState} from 'react'

import type {PickUpPoint} from '@/api/records/checkout'
import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {useLatest} from '@/lib/useLatest'

const [radius, unit, limit] = [10, 'km', 5] as const

/** Finds a carrier's points near a postcode or an address. */
export const usePointSearch = (carrierId?: Id) => {
  const {send} = useServer()
  const latest = useLatest()
  const [points, setPoints] = useState<PickUpPoint[]>([])
  const search = async (phrase: string) => {
    if (carrierId === undefined) return
    const answer = await latest(
      send('GET', api.getCarrierClosestPointsByPhrase(carrierId, phrase, radius, unit, limit)),
    )
    if (answer?.ok) setPoints(answer.data.points)
  }
  /** Forgets what was found, and what is still on its way. */
  const clear = () => {
    void latest(Promise.resolve())
    setPoints([])
  }
  return {points, search, clear}
}
