const day = 86_400_000

/** How long ago a review was written. Its number stands before the words, which have no singular. */
export const reviewAge = (
  written: string | undefined,
  now = Date.now(),
): {count?: number; words: 'today' | 'days ago' | 'w. ago'} | undefined => {
  const days = (now - Date.parse(written ?? '')) / day
  if (Number.isNaN(days)) return undefined
  if (days < 1) return {words: 'today'}
  return days < 7 ? {count: Math.floor(days), words: 'days ago'} : {count: Math.floor(days / 7), words: 'w. ago'}
}
