import {useEffect, useEffectEvent, useState} from 'react'

import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {useServer} from '@/api/useServer'
import {TestPages} from './TestPages'

// Parts of the addresses of shops whose pages can't be read.
const excludedFragments = ['old-marketplace.']

/** The shop pages by which the scripts of the shop browser are checked. */
export function BrowserTests() {
  const {send} = useServer()
  const [isReady, setIsReady] = useState(false)
  const clear = useEffectEvent(() => send('POST', api.clearAdminJsProductViewErrors))
  useEffect(() => void clear().then(answer => setIsReady(answer.ok || !answer.popup)), [])
  const {record} = useRecord(isReady ? api.getBrowserTestUrls : undefined)
  return <TestPages urls={record?.filter(url => !excludedFragments.some(part => url.includes(part)))} />
}

/** Those that nobody has looked at yet. */
export function BrowserTestsNotVerified() {
  const {record} = useRecord(api.getBrowserTestUrlsNotVerified)
  return <TestPages urls={record} />
}
