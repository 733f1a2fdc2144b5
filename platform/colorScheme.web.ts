export type Scheme = 'light' | 'dark'

// Two lists, because one that is read right after a change tells its listeners nothing in some browsers.
const [read, heard] = [0, 1].map(() => matchMedia('(prefers-color-scheme: dark)')) as [MediaQueryList, MediaQueryList]

export const getColorScheme = (): Scheme => (read.matches ? 'dark' : 'light')

export const onColorScheme = (turned: () => void) => {
  heard.addEventListener('change', turned)
  return () => heard.removeEventListener('change', turned)
}

/** Colours what belongs to the page and the browser: the ground beside the app, dialogs, scroll bars, fields. */
export const setColorScheme = (scheme: Scheme) => {
  document.documentElement.style.colorScheme = scheme
}
