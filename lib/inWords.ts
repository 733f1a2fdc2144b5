import {capitalised} from './capitalised'

/** A key of the server's, such as "very_good", as people write it. What people wrote keeps its letters. */
export const inWords = (key: string) => {
  const words = key.replaceAll('_', ' ')
  return /^[a-z ]+$/.test(words) ? capitalised(words) : words
}
