const longest = 24

/** What a field for the name of a board or wishlist holds after a change. What is too long stays out whole. */
export const withinName = (now: string, next: string) =>
  next.length <= longest || next.length < now.length ? next : now
