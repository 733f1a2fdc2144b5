import {areaQuery, isInBritain, typeOf} from './search'

test.each([
  ['a map that never moved asks for a tenth of a degree', undefined, {}, {distance: 11.104500000000002}],
  ['later its width says how far', 0.05, {}, {distance: 5.552250000000001}],
  [
    'a type and its programme go out',
    0.1,
    {type: 'CHARITY', programme: 3},
    {take_back_type: 'CHARITY', take_back_id: 3},
  ],
  ['all types are none', 0.1, {type: typeOf('ALL')}, {take_back_type: undefined, take_back_id: undefined}],
])('%s', (_, width, filter, expected) => {
  expect(areaQuery({center: [-0.1, 51.5], width}, filter)).toMatchObject({lat: 51.5, lng: -0.1, limit: 60, ...expected})
})

test.each([
  ['the south-west corner', -7.64133, 50.10319, true],
  ['the north-east corner', 1.75159, 60.15456, true],
  ['just south of it', -0.1, 50.10318, false],
  ['Paris', 2.35, 48.86, false],
])('the map follows the user in Britain alone: %s', (_, lng, lat, expected) => {
  expect(isInBritain([lng, lat])).toBe(expected)
})
