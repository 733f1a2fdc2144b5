import {useEffect, useEffectEvent} from 'react'

import type {CodePageProps} from './CodePage'

export type {CodePageProps}

/** Browsers don't tell where another site's page leads: the local server takes this code. */
export function CodePage({onCode}: CodePageProps) {
  const answer = useEffectEvent(onCode)
  useEffect(() => answer('demo'), [])
  return null
}
