import {useEffect, useEffectEvent, useRef} from 'react'

import type {Echo} from '@/lib/socket'
import {useAppSelector} from '@/store'

/**
 * Refreshes what is on show once more of its kind is unread: the socket tells of new messages by their number alone. After
 * a lost connection that tells nothing, since others may have been read on another device.
 */
export const useRefreshOnNews = (
  kind: 'unread_messages' | 'unread_notifications',
  refresh: () => void,
  echo?: Echo,
) => {
  const unread = useAppSelector(state => state.auth.user?.[kind] ?? 0)
  const known = useRef(unread)
  const catchUp = useEffectEvent(refresh)
  useEffect(() => {
    if (unread > known.current) catchUp()
    known.current = unread
  }, [unread])
  useEffect(() => echo?.onConnect(() => catchUp()), [echo])
}
