import {placesIn} from './placesIn'

test.each([
  ['left', [1, 2]],
  ['middle', [0, 2]],
  ['right', [0, 1]],
] as const)('a video on the %s has the last two tiles in columns %j', (video, columns) => {
  const places = placesIn(video)
  expect(places.filter(({row}) => row === 1).map(({column}) => column)).toEqual(columns)
  // Together they fill two rows of three.
  expect(places.reduce((sum, {isTall}) => sum + (isTall ? 2 : 1), 0)).toBe(6)
})
