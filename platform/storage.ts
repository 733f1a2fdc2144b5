import AsyncStorage from '@react-native-async-storage/async-storage'

// Android cannot read back a text of more than two megabytes.
const longest = 500_000
const inPieces = /^#pieces (\d+)$/

// How many pieces each long text has, so that none stays behind when a shorter one takes its place.
const counts = new Map<string, number>()
const piecesOf = (key: string) => Array.from({length: counts.get(key) ?? 0}, (_, at) => `${key}#${at}`)

/** A character that has two halves keeps them together. */
const cut = (text: string) => {
  const parts: string[] = []
  for (let from = 0, to = 0; from < text.length; from = to) {
    to = from + longest
    if (text.codePointAt(to - 1)! > 0xffff) to--
    parts.push(text.slice(from, to))
  }
  return parts
}

/** Plain texts that outlive the app on the device. Secrets go to `secure`. */
export const storage = {
  get: async (key: string) => {
    const text = await AsyncStorage.getItem(key)
    const count = Number(text?.match(inPieces)?.[1] ?? 0)
    counts.set(key, count)
    if (!count) return text
    return (await Promise.all(piecesOf(key).map(piece => AsyncStorage.getItem(piece)))).join('')
  },
  set: async (key: string, value: string) => {
    const before = piecesOf(key)
    const parts = value.length > longest ? cut(value) : []
    counts.set(key, parts.length)
    const all = piecesOf(key).map((piece, at): [string, string] => [piece, parts[at]!])
    await AsyncStorage.multiSet([[key, parts.length ? `#pieces ${parts.length}` : value], ...all])
    const left = before.slice(parts.length)
    if (left.length) await AsyncStorage.multiRemove(left)
  },
  remove: (key: string) => AsyncStorage.removeItem(key),
}
