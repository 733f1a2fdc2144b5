import {formatted, mentionAt, withMention} from './mentions'

test('only a word that is a mark leads to its member', () => {
  const marks = [{mark: '@eve', username: 'eve'}]
  const links = (text: string) => formatted({text, marks}).flatMap(({part, username}) => (username ? [part] : []))
  expect(links('Ask @eve, or write to me@eve')).toEqual([])
  expect(links('@eve and\n@eve')).toEqual(['@eve', '@eve'])
  expect(formatted({text: ' two  blanks ', marks}).map(({part}) => part)).toEqual([' ', 'two', '  ', 'blanks', ' '])
})

test.each([
  ['Hello @mo', 'mo', 'Hello @mona '],
  ['@', '', '@mona '],
  ['@jon  @m', 'm', '@jon  @mona '],
  ['me@home', undefined, undefined],
  ['@mona ', undefined, undefined],
  ['', undefined, undefined],
])('who types "%s" looks for "%s"', (text, phrase, chosen) => {
  expect(mentionAt(text)).toBe(phrase)
  if (chosen) expect(withMention(text, 'mona')).toBe(chosen)
})
