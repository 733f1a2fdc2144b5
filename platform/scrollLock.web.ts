/** Keeps lists from scrolling under a finger that carries something. Browsers ask only whoever listened before the touch. */
export const lockScrollWhile = (isBusy: () => boolean) => {
  const keep = (event: TouchEvent) => {
    if (isBusy()) event.preventDefault()
  }
  document.addEventListener('touchmove', keep, {passive: false})
  return () => document.removeEventListener('touchmove', keep)
}
