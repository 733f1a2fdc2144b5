import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {useAppDispatch} from '@/store'
import {relationshipChanged} from '@/store/relationships'

/** Blocks members, or takes that back. */
export const useBlock = () => {
  const {send, isBusy} = useServer({outlives: true})
  const dispatch = useAppDispatch()

  /** Gives what the server holds now; nothing after a failure. */
  const toggleUserBlock = async (username: string, isWanted: boolean) => {
    const toggle = (repeats?: boolean) => send('POST', api.toggleUserBlock(username), {body: {}, repeats})
    let answer = await toggle()
    // The server only flips what it holds, and another device may have done that before.
    if (answer.ok && answer.data.blocked !== isWanted) answer = await toggle(true)
    if (!answer.ok) return undefined
    const {blocked} = answer.data
    dispatch(relationshipChanged({username, blocked}))
    return blocked
  }
  return {toggleUserBlock, isBusy}
}
