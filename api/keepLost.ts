import {isRefusal, type Outcome} from './useServer'

/** The answer got lost: the server may have done what it was asked. */
export const isLost = (answer: Outcome<unknown>) => !answer.ok && !answer.isOver && !isRefusal(answer)

/**
 * Waits for a request that makes something. If its answer gets lost, the server may have made the thing all the same:
 * `lost` then keeps the `marks` by which the next try can find it, so that nothing is made twice.
 */
export const keepLost = async <Mark, T>(lost: Set<Mark>, marks: readonly Mark[], sent: Promise<Outcome<T>>) => {
  const answer = await sent
  if (isLost(answer)) for (const mark of marks) lost.add(mark)
  return answer
}
