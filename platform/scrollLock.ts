/** Keeps lists from scrolling under a finger that carries something. Phones do so by themselves. */
export const lockScrollWhile = (_isBusy: () => boolean) => () => {}
