import {isRefusal, type Outcome} from './useServer'

/** Nobody knows what became of it: the server may have done what it was asked. */
export const isLost = (answer: Outcome<unknown>) => !answer.ok && !answer.isOver && !isRefusal(answer)

/**
 * Gives the answer to a try that makes something. If it gets lost, the server may have made that all the same: `lost` then
 * keeps the `marks` that only its result carries. The next try looks for that first, so that nothing is made twice.
 */
export const keepLost = async <Mark, T>(lost: Set<Mark>, marks: readonly Mark[], sent: Promise<Outcome<T>>) => {
  const answer = await sent
  if (isLost(answer)) for (const mark of marks) lost.add(mark)
  return answer
}
