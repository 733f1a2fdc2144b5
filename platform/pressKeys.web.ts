const keys = new Map<string | null, string>([
  ['radio', ' '],
  ['checkbox', ' '],
  ['tab', ' '],
  ['switch', ' '],
  ['link', 'Enter'],
])

/**
 * Space presses what is chosen, and Enter a link, as they do in the browser's own controls. Buttons have their keys. There
 * Enter presses once, however long it is held: a heart would go on and off.
 */
export const followPressKeys = () => {
  let held: HTMLElement | undefined
  const hold = (event: KeyboardEvent) => {
    const {key, target, repeat} = event
    if (!(target instanceof HTMLElement)) return
    const isOwn = keys.get(target.getAttribute('role')) === key
    // Space would also scroll.
    if (isOwn || (key === 'Enter' && repeat && target instanceof HTMLButtonElement)) event.preventDefault()
    if (isOwn && !repeat) held = target
  }
  // Whatever can be pressed keeps Enter to itself.
  addEventListener('keydown', hold, {capture: true})
  addEventListener('keyup', ({key, target}) => {
    if (key !== ' ' && key !== 'Enter') return
    if (held === target) held?.click()
    held = undefined
  })
}
