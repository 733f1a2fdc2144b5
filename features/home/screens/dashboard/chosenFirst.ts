import type {Id} from '@/api/route'

/** Puts one of several ids before all others, which keep their order. */
export const chosenFirst = (ids: readonly Id[], chosen: Id) => {
  const at = ids.indexOf(chosen)
  return [chosen, ...ids.filter((_, place) => place !== at)]
}
