import type {ShoppingFilters} from '@/api/records/shopping'

const inCapitals = (text: string) => text.replace(/(^|\s)\S/g, letter => letter.toUpperCase())

const labelsOf = (entry: ShoppingFilters[keyof ShoppingFilters]) => {
  if (!entry || typeof entry !== 'object' || !Array.isArray(entry.values) || entry.values[0] == null) return []
  const labels = 'displayNames' in entry && entry.displayNames?.length ? entry.displayNames : entry.values
  return labels.map(label => String(label).replaceAll('_', ' '))
}

/** What a kept search looks for, a line for each filter. */
export const savedSummary = (filters: ShoppingFilters) =>
  Object.entries(filters).flatMap(([name, entry]) => {
    if (name === 'filter_alert_id' || !entry) return []
    const texts = name === 'phrase' ? [entry] : labelsOf(entry)
    return texts.length ? [inCapitals(`${name.replace('_', ' ')}: ${texts.join(', ')}`)] : []
  })
