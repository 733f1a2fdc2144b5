import {useState} from 'react'

import type {PickUpPoint} from '@/api/records/checkout'
import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {PointSearchMap} from '@/features/checkout/PointSearchMap'
import {useLatest} from '@/lib/useLatest'

type Props = {charityId: Id; onClose: () => void}

/** Where a charity takes clothes, on a map above the screen. */
export function CharityPointsMap({charityId, onClose}: Props) {
  const {send} = useServer()
  const latest = useLatest()
  const [points, setPoints] = useState<PickUpPoint[]>([])

  const search = async (phrase: string) => {
    if (phrase.length <= 3) return
    setPoints([])
    const answer = await latest(send('GET', api.getCharityClosestPointsByPhrase(charityId, phrase, 10, 'km', 5)))
    if (answer?.ok) setPoints(answer.data.points)
  }
  return (
    <PointSearchMap
      isCharity
      pointsList={points}
      searchPointsByName={phrase => void search(phrase)}
      closeMap={onClose}
    />
  )
}
