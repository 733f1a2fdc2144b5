import AsyncStorage from '@react-native-async-storage/async-storage'

// Android cannot read back a text of more than two megabytes. The "u" keeps the halves of a character together.
const longest = 500_000
const pieces = new RegExp(`.{1,${longest}}`, 'gsu')
const inPieces = /^#pieces (\d+)$/

/** Plain texts that outlive the app on the device. Secrets go to `secure`. */
export const storage = {
  get: async (key: string) => {
    const text = await AsyncStorage.getItem(key)
    const count = Number(text?.match(inPieces)?.[1] ?? 0)
    if (!count) return text
    const parts = Array.from({length: count}, (_, at) => AsyncStorage.getItem(`${key}#${at}`))
    return (await Promise.all(parts)).join('')
  },
  set: async (key: string, value: string) => {
    if (value.length <= longest) return AsyncStorage.setItem(key, value)
    const parts = value.match(pieces) ?? []
    const all = parts.map((part, at): [string, string] => [`${key}#${at}`, part])
    await AsyncStorage.multiSet([[key, `#pieces ${parts.length}`], ...all])
  },
  remove: (key: string) => AsyncStorage.removeItem(key),
}
