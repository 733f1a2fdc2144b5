import {setStringAsync} from 'expo-clipboard'

/** Tells whether the text was copied. */
export const copyText = (text: string) => setStringAsync(text).catch(() => false)
