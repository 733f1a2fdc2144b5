export const stored = new Map<string, string>()
export const storage = {
  get: async (key: string) => stored.get(key) ?? null,
  set: async (key: string, value: string) => void stored.set(key, value),
  remove: async (key: string) => void stored.delete(key),
}
