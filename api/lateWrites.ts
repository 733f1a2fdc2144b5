const listeners = new Set<() => void>()

/** Says that a write has succeeded whose view is gone. Whoever went back may have loaded the old state by then. */
export const tellLateWrite = () => listeners.forEach(listener => listener())

/** Listens until the function returned is called. */
export const onLateWrite = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
