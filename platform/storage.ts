import AsyncStorage from '@react-native-async-storage/async-storage'

// Android cannot read back a text of more than two megabytes. The "u" keeps the halves of a character together.
const longest = 500_000
const pieces = new RegExp(`.{1,${longest}}`, 'gsu')
const inPieces = /^#pieces (\d+)$/

// How many pieces each long text has, so that none stays behind when a shorter one takes its place.
const counts = new Map<string, number>()
const piecesOf = (key: string) => Array.from({length: counts.get(key) ?? 0}, (_, at) => `${key}#${at}`)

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
    const parts = value.length > longest ? (value.match(pieces) ?? []) : []
    counts.set(key, parts.length)
    const all = piecesOf(key).map((piece, at): [string, string] => [piece, parts[at]!])
    await AsyncStorage.multiSet([[key, parts.length ? `#pieces ${parts.length}` : value], ...all])
    const left = before.slice(parts.length)
    if (left.length) await AsyncStorage.multiRemove(left)
  },
  remove: (key: string) => AsyncStorage.removeItem(key),
}
