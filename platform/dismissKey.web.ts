const waiting: (() => void)[] = []

addEventListener('keydown', event => {
  if (event.key === 'Escape') waiting.at(-1)?.()
})

/** Calls back when Escape is pressed; whoever asked last comes first. Returns how to stop. */
export const onDismissKey = (dismiss: () => void) => {
  waiting.push(dismiss)
  return () => void waiting.splice(waiting.indexOf(dismiss), 1)
}
