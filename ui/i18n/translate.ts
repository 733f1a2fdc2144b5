import type {Id} from '@/api/route'
import {languageKey} from '@/lib/language'

/** What translation reads of the `appConfig` slice. All of it may still be on its way. */
export type Dictionary = {
  translations?: Record<string, Record<string, string>>
  languages?: {id?: Id; key?: string}[]
  default_lang?: Id
}
export type Translate = (text?: string) => string

/** The text in the language in use, the text itself when nobody has translated it, nothing when only this language lacks it. */
export const translate = ({translations, ...languages}: Dictionary, text = '') => {
  const language = languageKey(languages)
  const entry = translations && Object.hasOwn(translations, text) && translations[text]
  if (!language || !entry) return text
  return (Object.hasOwn(entry, language) && entry[language]) || ''
}
