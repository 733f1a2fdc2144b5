import {reelLabel} from './reelLabel'

test.each([
  [24, 'x'.repeat(24)],
  [25, `${'x'.repeat(24)} ...`],
])('a story with %i letters', (length, label) => expect(reelLabel('x'.repeat(length))).toBe(label))
