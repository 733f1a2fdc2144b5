import {entered, next, previous, select, type Steps} from './steps'

const bars = ({at, isDone}: Steps) => isDone.map((done, story) => (story === at ? '>' : done ? '#' : '.')).join('')

test.each([
  ['a record begins with its first story', entered(3), '>..'],
  ['who comes back from the next record sees the last one', entered(3, true), '##>'],
  ['a step fills the bar that it leaves', next(entered(3)), '#>.'],
  ['a step back empties it', previous(entered(3, true)), '#>.'],
  ['a chosen story leaves those between as they are', select(entered(4, true), 1), '#>#.'],
  ['a single story has no next', next(entered(1)), undefined],
  ['the first one has none before it', previous(entered(3)), undefined],
])('%s', (_, steps, expected) => {
  expect(steps && bars(steps)).toBe(expected)
})
