import {useEffect, useEffectEvent} from 'react'

import type {Id} from '@/api/route'
import type {Echo} from '@/lib/socket'
import type {AnyMessage} from './list/placing'

/**
 * Hears each message of a conversation while it is open. What is said while the connection is down never comes:
 * `onConnect` is called with each new one, to ask for it.
 */
export const useChatChannel = <T extends AnyMessage>(
  echo: Echo | undefined,
  id: Id,
  hear: (message: T) => void,
  kind: 'chat' | 'discussion' = 'chat',
  onConnect?: () => unknown,
) => {
  const heard = useEffectEvent(hear)
  const connected = useEffectEvent(() => onConnect?.())
  useEffect(() => {
    if (!echo) return
    const channel = echo
      .private(`${kind}.${id}`)
      .listen<{message: T}>(`.${kind}-new-message`, ({message}) => heard(message))
    const stop = echo.onConnect(() => connected())
    return () => {
      stop()
      channel.leave()
    }
  }, [echo, id, kind])
}
