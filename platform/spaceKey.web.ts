const roles = new Set<string | null>(['radio', 'checkbox', 'tab', 'switch'])

/** Space presses what is chosen, as it does in the browser's own controls; else it would scroll. Buttons have theirs. */
export const followSpaceKey = () => {
  let held: HTMLElement | undefined
  addEventListener('keydown', event => {
    const {key, target, repeat} = event
    if (key !== ' ' || !(target instanceof HTMLElement) || !roles.has(target.getAttribute('role'))) return
    event.preventDefault()
    if (!repeat) held = target
  })
  addEventListener('keyup', ({key, target}) => {
    if (key !== ' ') return
    if (held === target) held?.click()
    held = undefined
  })
}
