/** Takes the keyboard's focus from what a dialog covers, and gives it back when the function returned is called. */
export const coverUp = (screens: unknown) => {
  const before = document.activeElement
  if (screens instanceof HTMLElement) screens.inert = true
  return () => {
    if (screens instanceof HTMLElement) screens.inert = false
    if (before instanceof HTMLElement) before.focus({preventScroll: true})
  }
}
