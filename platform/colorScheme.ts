/** Phones colour what is their own by the device's scheme. */
export const setColorScheme = (_scheme: 'light' | 'dark') => {}
