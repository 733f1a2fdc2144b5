const listeners = new Set<() => unknown>()
let hasMissed = false

/** Notes that something found no way to the server which no view has asked for: nobody is offered to try again. */
export const noteMissed = () => {
  hasMissed = true
}

/** Says that there may be a connection again. What was missed is made up for, once. */
export const makeUp = () => {
  if (!hasMissed) return
  hasMissed = false
  listeners.forEach(listener => listener())
}

/** Asks again for what may have been missed. Listens until the function returned is called. */
export const onMakeUp = (listener: () => unknown) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
