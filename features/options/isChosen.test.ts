import {isChosen, isPathChosen, type Chosen} from './isChosen'
import type {Option} from './SelectOption'

test.each<[string, Option, Chosen | undefined, boolean]>([
  ['nothing is chosen', {value: 'Red'}, undefined, false],
  ['a currency by its code', {id: 3, code: 'GBP'}, 'GBP', true],
  ['a size by its international name', {value: '38', international: 'M'}, 'M', true],
  ['one of several', {name: 'Ama'}, ['Bo', 'Ama'], true],
  ['one of several in one text', {value: 'Red'}, ['Blue, Red'], true],
  ['a value with a comma of its own', {value: 'Black, white'}, ['Black, white'], true],
  ['a part of a word does not count', {value: 'Red'}, ['Dark red', 'Redwood'], false],
  ['an option without a text', {id: 1}, [''], false],
])('%s', (_, option, chosen, expected) => {
  expect(isChosen(option, chosen)).toBe(expected)
})

test.each<[string, Chosen, boolean]>([
  ['the whole path', 'Women > Dresses', true],
  ['one of several paths', ['Men > Shirts', 'Women > Dresses'], true],
  ['a path below it', ['Women > Dresses > Slip dresses'], false],
])('a category is known by %s', (_, chosen, expected) => {
  expect(isPathChosen({path: 'Women > Dresses'}, chosen)).toBe(expected)
})
