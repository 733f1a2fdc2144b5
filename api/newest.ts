/** For a list that many screens fill. Each request gets a function that tells whether it is still the newest one. */
export const newest = () => {
  let asked = 0
  return () => {
    const mine = ++asked
    return () => mine === asked
  }
}

/** For a list that grows with every answer. An answer comes too late only if the list was emptied after its request. */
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
