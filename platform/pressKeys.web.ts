const roles = new Set<string | null>(['radio', 'checkbox', 'tab', 'switch'])

/**
 * Space presses what is chosen, as it does in the browser's own controls; else it would scroll. Buttons have theirs. There
 * Enter presses once, however long it is held: a heart would go on and off.
 */
export const followPressKeys = () => {
  let held: HTMLElement | undefined
  const hold = (event: KeyboardEvent) => {
    if (event.key === 'Enter' && event.repeat && event.target instanceof HTMLButtonElement) event.preventDefault()
  }
  // Buttons keep their keys to themselves.
  addEventListener('keydown', hold, {capture: true})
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
