/** For a list that many screens fill: each question gets a test that tells whether a newer one has been asked since. */
export const newest = () => {
  let asked = 0
  return () => {
    const mine = ++asked
    return () => mine === asked
  }
}

/** The same for a list to which every answer adds: only what was asked before it was emptied comes too late. */
export const sinceCleared = () => {
  let clears = 0
  return {
    ask: () => {
      const mine = clears
      return () => mine === clears
    },
    clear: () => void clears++,
  }
}
