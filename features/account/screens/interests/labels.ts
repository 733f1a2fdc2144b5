import type {InterestPreferences} from '@/api/records/interests'

type Entry = {value?: string; path?: string; name?: string; data?: {table?: {print?: string; international?: string}}}

/** What an interest is called. */
export const labelOf = ({value, path, name, data}: Entry) => {
  const table = data?.table
  return value || (table ? table.print || table.international : path || name) || ''
}

/** The chosen sizes as one text for each group, in the order in which the groups first come. */
export const sizeTexts = (sizes: NonNullable<InterestPreferences['sizes']>) => {
  const groups = new Map<string | undefined, string[]>()
  for (const {value, group, data} of sizes) {
    const {print, international, age} = data?.table ?? {}
    const labels = groups.get(group?.name) ?? []
    groups.set(group?.name, [...labels, String(value || print || international || age || '')])
  }
  return [...groups.values()].map(labels => labels.join(', '))
}
