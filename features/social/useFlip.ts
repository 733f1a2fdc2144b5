import {keepLost} from '@/api/keepLost'
import type {Outcome} from '@/api/useServer'
import {watchPerson} from '@/api/worker'
import {useAppStore} from '@/store'
import {changeKnown} from '@/api/useLastKnown'

type Requests = {
  /** Asks the server for the state; nothing if it can't be told. */
  read: () => Promise<boolean | undefined>
  flip: () => Promise<Outcome<unknown>>
}

/** The facts whose last answer got lost. They outlast the view, since a row that scrolls away takes its hooks along. */
const unsure = new Set<string>()

/**
 * Changes a fact about a thing, such as a like, where the same request turns it on and off. All views show it at once, and
 * take it back if the server refuses. The server is asked first after a lost answer, and when an old record wants what has
 * been done already. Tells whether the server has it as wanted.
 */
export const useFlip = () => {
  const store = useAppStore()

  return (fact: string, wish: boolean, {read, flip}: Requests) => {
    const hasPersonGone = watchPerson(store.getState)
    return changeKnown(fact, wish, async (next, before) => {
      const check = async () => {
        const now = await read()
        if (now !== undefined) unsure.delete(fact)
        return now === undefined ? undefined : now === next
      }
      // What the device has kept may be older than the last change.
      const isOld = !before?.since || before.value === next
      if ((unsure.has(fact) || isOld) && (await check())) return true
      // The next member must not undo what the last one did.
      if (hasPersonGone()) return false
      const answer = await keepLost(unsure, [fact], flip())
      if (!unsure.has(fact)) return answer.ok
      return (await check()) ?? answer.ok
    })
  }
}
