export const shared = new Map<string, string>()
export const sharedArea = {
  get: async (key: string) => shared.get(key) ?? null,
  set: async (key: string, value: string) => void shared.set(key, value),
}
