import {api} from '@/api/table'
import {changeKnown} from '@/api/useLastKnown'
import {useServer} from '@/api/useServer'
import {isDone} from './isDone'

/** Whether the user has blocked a member, as `useLastKnown` tells it. */
export const blockOf = (username: string) => `members/${username}/blocked`

/** Blocks members, or takes that back. Tells whether the server has agreed. */
export const useBlock = () => {
  const {send, isBusy} = useServer({outlives: true})

  const changeBlock = (username: string, isBlocked: boolean) =>
    changeKnown(blockOf(username), isBlocked, async wish => {
      const toggle = (repeats?: boolean) => send('POST', api.toggleUserBlock(username), {body: {}, repeats})
      let answer = await toggle()
      // The server only flips what it holds, and another device may have done that before.
      if (answer.ok && answer.data.blocked !== wish) answer = await toggle(true)
      return isDone(send, username, answer, now => !!now.blocked === wish)
    })
  return {changeBlock, isBusy}
}
