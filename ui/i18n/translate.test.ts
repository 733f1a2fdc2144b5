import {translate} from './translate'

const words = {
  translations: {Save: {pl: 'Zapisz', en: 'Save'}, Cancel: {en: 'Cancel'}},
  languages: [
    {id: 1, key: 'EN'},
    {id: '2', key: 'PL'},
  ],
  default_lang: 2,
}

test.each([
  ['a translated text', words, 'Save', 'Zapisz'],
  ['a text that nobody translated', words, 'Min. 5 characters', 'Min. 5 characters'],
  ['a text that only this language lacks', words, 'Cancel', ''],
  ['a text named like a built-in member', words, 'constructor', 'constructor'],
  ['a text whose second line is indented', words, 'Search\n for friends', 'Search\nfor friends'],
  ['no text', words, undefined, ''],
  ['languages still on their way', {...words, languages: []}, 'Save', 'Save'],
  ['a language that the server does not know', {...words, default_lang: 3}, 'Save', 'Save'],
])('%s', (_, dictionary, text, shown) => expect(translate(dictionary, text)).toBe(shown))
