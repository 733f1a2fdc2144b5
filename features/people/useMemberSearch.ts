import {useEffect, useEffectEvent, useState} from 'react'

import type {UserRow} from '@/api/records/people'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {useLatest} from '@/lib/useLatest'

/** The members whose names hold a phrase. The old ones stay until others come; without a phrase there are none. */
export const useMemberSearch = (phrase?: string) => {
  const {send} = useServer()
  const latest = useLatest()
  const [result, setResult] = useState<{phrase?: string; members: UserRow[]}>({members: []})

  const search = useEffectEvent((wanted: string) =>
    latest(send('GET', api.profiles, {query: {phrase: wanted}})).then(answer => {
      if (answer) setResult(now => ({phrase: wanted, members: answer.ok ? answer.data.items : now.members}))
    }),
  )
  useEffect(() => {
    if (phrase !== undefined) void search(phrase)
  }, [phrase])

  const isWanted = phrase !== undefined
  return {found: isWanted ? result.members : [], isSearching: isWanted && result.phrase !== phrase}
}
