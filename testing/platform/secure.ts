export const secrets = new Map<string, string>()
export const secure = {
  get: async (key: string) => secrets.get(key) ?? null,
  set: async (key: string, value: string) => void secrets.set(key, value),
  remove: async (key: string) => void secrets.delete(key),
}
