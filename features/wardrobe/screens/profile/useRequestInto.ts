import {useState} from 'react'

import type {PageInfo} from '@/api/records/common'

/**
 * Follows a request whose answer goes into a slice. The slice's own `isLoading` may come from another screen, or from
 * an earlier run of the app; what it stores changes only with an answer.
 */
export const useRequestInto = ({info, error}: {info: PageInfo; error?: object}) => {
  const [asked, setAsked] = useState<{page: number; info: PageInfo; error?: object}>()
  const isOpen = !!asked && asked.info === info
  const hasFailed = isOpen && asked.error !== error
  return {
    page: asked?.page ?? 0,
    isRunning: isOpen && !hasFailed,
    hasFailed,
    /** Call it with the page that is being asked for. */
    begin: (page: number) => setAsked({page, info, error}),
  }
}
