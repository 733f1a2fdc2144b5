/** The ground of what is said, and of the cards among it: the same in both themes. */
export const bubbleColor = '#e3e2df'
