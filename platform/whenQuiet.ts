/** Runs at once: a phone has all scripts already. */
export const whenQuiet = (act: () => unknown) => void act()
