/**
 * Plain texts that outlive the tab. Each tab goes on with its own, and a new one begins with what was written last:
 * members signed in side by side don't end each other's sign-in. Secrets go to `secure`.
 */
export const storage = {
  get: async (key: string) => sessionStorage.getItem(key) ?? localStorage.getItem(key),
  set: async (key: string, value: string) => {
    sessionStorage.setItem(key, value)
    localStorage.setItem(key, value)
  },
  remove: async (key: string) => {
    sessionStorage.removeItem(key)
    localStorage.removeItem(key)
  },
}
