/** Colours what belongs to the page and the browser: the ground beside the app, dialogs, scroll bars, fields. */
export const setColorScheme = (scheme: 'light' | 'dark') => {
  document.documentElement.style.colorScheme = scheme
}
