import {shallowEqual} from 'react-redux'

import {useAppSelector, type RootState} from '@/store'
import {translate, type Dictionary, type Translate} from './translate'

const dictionary = ({appConfig}: RootState): Dictionary => {
  const {translations, languages, default_lang}: Dictionary = appConfig
  return {translations, languages, default_lang}
}

/** `translate` for the language in use. */
export const useTranslate = (): Translate => {
  const words = useAppSelector(dictionary, shallowEqual)
  return text => translate(words, text)
}
