import type {Id} from '@/api/route'
import {languageKey} from '@/lib/language'

/** What translation reads of the `appConfig` slice. All of it may still be on its way. */
export type Dictionary = {
  translations?: Record<string, Record<string, string>>
  languages?: {id?: Id; key?: string}[]
  default_lang?: Id
}

declare const language: unique symbol
/**
 * A text in the language in use. Components that ask for one show it as it is; where they ask for a `string`, they
 * translate the English text themselves.
 */
export type Translated = string & {readonly [language]: true}
export type Translate = (text?: string) => Translated

/** The text in the language in use, the text itself when nobody has translated it, nothing when only this language lacks it. */
export const translate = ({translations, ...languages}: Dictionary, text = '') => {
  const language = languageKey(languages)
  const entry = translations && Object.hasOwn(translations, text) && translations[text]
  const shown = language && entry ? Object.hasOwn(entry, language) && entry[language] : text
  return (shown || '') as Translated
}
