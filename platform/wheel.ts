/** Phones have no mouse wheel. */
export const followWheel = () => {}
