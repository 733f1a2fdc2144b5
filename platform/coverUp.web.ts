/** Takes the keyboard's focus from what a dialog covers, and gives it back when the function returned is called. */
export const coverUp = (screens: unknown) => {
  const before = document.activeElement
  const hadFocus = screens instanceof HTMLElement && screens.contains(before)
  if (screens instanceof HTMLElement) screens.inert = true
  const giveBack = () => {
    if (hadFocus && before instanceof HTMLElement) before.focus({preventScroll: true})
  }
  return () => {
    if (screens instanceof HTMLElement) screens.inert = false
    giveBack()
    // Below a system dialog nothing can have the focus yet.
    const lost = () => document.activeElement === document.body && giveBack()
    document.querySelector('dialog[open]')?.addEventListener('close', lost, {once: true})
  }
}
