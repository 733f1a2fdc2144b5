/** "Sort By" gives "Sort by". */
export const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()

/** "sort by" gives "Sort By". */
export const eachCapitalised = (text: string) => text.split(' ').map(capitalised).join(' ')
