const day = 24 * 60 * 60 * 1000

/** How old a transaction is: an English text, with the number that stands before it. */
export const formatTimeAgo = (created?: string, now = Date.now()): {count?: number; text: string} | undefined => {
  const days = (now - Date.parse(created ?? '')) / day
  if (Number.isNaN(days)) return undefined
  if (days < 1) return {text: 'today'}
  return days < 7 ? {count: Math.floor(days), text: 'days ago'} : {count: Math.floor(days / 7), text: 'w. ago'}
}
