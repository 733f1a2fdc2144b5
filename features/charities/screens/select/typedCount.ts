/** The count of a parcel's items as text, from 1 to 99; nothing for what is no count. */
export const typedCount = (text: string) => {
  const count = Number(/^\d+/.exec(text.trim())?.[0] ?? 0)
  return count ? String(Math.min(99, count)) : ''
}
