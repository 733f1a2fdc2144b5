import {suggestionsOf} from './suggestions'

test.each([
  [
    'the feeds that have something, then like phrases',
    {marketplace: 0, foryou: 4, similar_phrases: ['red dress']},
    'foryou, similar_phrase',
  ],
  ['a way on where nothing is found', {marketplace: 0, foryou: 0}, 'noresults'],
])('a search suggests %s', (_, found, types) =>
  expect(
    suggestionsOf(found)
      .map(({type}) => type)
      .join(', '),
  ).toBe(types),
)
