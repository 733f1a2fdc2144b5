import type {Id} from '@/api/route'

/** What a board or an order holds once the selected items are added: they come first, and none comes twice. */
export const selectedFirst = (selected: readonly Id[], held: readonly Id[] = []) => {
  const ids = new Map([...selected, ...held].map(id => [String(id), id]))
  return [...ids.values()]
}
