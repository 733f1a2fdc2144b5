import type {Id} from '@/api/route'
import {languageKey} from '@/lib/language'

/** What translation reads of the `appConfig` slice. All of it may still be on its way. */
export type Dictionary = {
  translations?: Record<string, Record<string, string>>
  languages?: {id?: Id; key?: string}[]
  default_lang?: Id
}

declare const language: unique symbol
/** A text in the language in use. Components that ask for one show it as it is. */
export type Translated = string & {readonly [language]: true}
/** A text still to be translated: the compiler refuses one that has been. */
export type English = string & {readonly [language]?: never}
export type Translate = (text?: English) => Translated

/** What a control says. It translates a title; a name stands as it is, such as a person's, or a text with a number. */
export type Label = {title: English; name?: never} | {name: string; title?: never}

/** The text in the language in use, the text itself when nobody has translated it, nothing when only this language lacks it. */
export const translate = ({translations, ...languages}: Dictionary, text = '') => {
  const language = languageKey(languages)
  const entry = translations && Object.hasOwn(translations, text) && translations[text]
  const shown = language && entry ? Object.hasOwn(entry, language) && entry[language] : text
  // Some keys have a blank after a line break, which would indent the next line.
  return (shown || '').replaceAll('\n ', '\n') as Translated
}
