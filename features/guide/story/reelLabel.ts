const longest = 24

/** What stands under a story. */
export const reelLabel = (name = '') => (name.length > longest ? `${name.slice(0, longest)} ...` : name)
