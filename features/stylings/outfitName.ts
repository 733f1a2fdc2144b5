import type {Styling} from '@/api/records/stylings'

/** What an outfit is called aloud. The name that it is saved under is a number, which says nothing. */
export const outfitName = ({name}: Styling) => (name && !/^\d+$/.test(name) ? name : undefined)
