/** Where the stories of one record stand: the one on show, and which of the others have a full bar. */
export type Steps = {at: number; isDone: readonly boolean[]}

/** At the beginning, or at the last story for whoever comes back from the next record. */
export const entered = (count: number, fromNext = false): Steps => {
  const at = fromNext ? count - 1 : 0
  return {at, isDone: Array.from({length: count}, (_, story) => story < at)}
}

const moved = ({at, isDone}: Steps, to: number, isFull: boolean): Steps => ({
  at: to,
  isDone: isDone.map((done, story) => (story === at ? isFull : story === to ? false : done)),
})

/** Nothing behind the last story. */
export const next = (steps: Steps) =>
  steps.at + 1 < steps.isDone.length ? moved(steps, steps.at + 1, true) : undefined
/** Nothing before the first one. */
export const previous = (steps: Steps) => (steps.at > 0 ? moved(steps, steps.at - 1, false) : undefined)
export const select = (steps: Steps, story: number) => moved(steps, story, false)
