/** In a browser the page for shared pictures is the one reader; it holds a token, so it goes with the tab. */
export const sharedArea = {
  get: async (key: string) => sessionStorage.getItem(key),
  set: async (key: string, value: string) => sessionStorage.setItem(key, value),
}
