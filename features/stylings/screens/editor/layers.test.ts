import type {OutfitLayer} from '@/api/records/stylings'
import {itemsOf, shifted, withAdded, without, type NewLayer} from './layers'

const photo = (id: number): NewLayer => ({id, path: '', type: 'IMAGE', image: id})
const item = (id: number, image = id): NewLayer => ({id, path: '', type: 'ITEM', image})
const stackOf = (layers: readonly OutfitLayer[]) => layers.map(({id, zIndex}) => [id, zIndex])

const three = withAdded([], [photo(1), photo(2), item(3)])
const middleGone = without(three, 1)

test.each([
  [
    'added pictures lie on top in their order',
    three,
    [
      [1, 1],
      [2, 2],
      [3, 3],
    ],
  ],
  [
    'what is taken away leaves no gap, and stays in the list',
    middleGone,
    [
      [1, 1],
      [2, null],
      [3, 2],
    ],
  ],
  [
    'the next one lies above all that are left',
    withAdded(middleGone, [photo(4)]),
    [
      [1, 1],
      [2, null],
      [3, 2],
      [4, 3],
    ],
  ],
  [
    'what was taken away comes back on top',
    withAdded(middleGone, [photo(2)]),
    [
      [1, 1],
      [2, 3],
      [3, 2],
    ],
  ],
  [
    'what lies there already stays',
    withAdded(three, [photo(1)]),
    [
      [1, 1],
      [2, 2],
      [3, 3],
    ],
  ],
  [
    'a photo and an item may have the same number',
    withAdded(three, [item(1)]),
    [
      [1, 1],
      [2, 2],
      [3, 3],
      [1, 4],
    ],
  ],
  [
    'up changes places with the next one',
    shifted(middleGone, 0, 1),
    [
      [1, 2],
      [2, null],
      [3, 1],
    ],
  ],
  [
    'up and down again is as before',
    shifted(shifted(three, 0, 1), 0, -1),
    [
      [1, 1],
      [2, 2],
      [3, 3],
    ],
  ],
])('%s', (_, layers, stack) => expect(stackOf(layers)).toEqual(stack))

test('nothing happens at the ends of the stack, nor to what is gone', () => {
  expect(shifted(three, 2, 1)).toBe(three)
  expect(shifted(three, 0, -1)).toBe(three)
  expect(shifted(middleGone, 1, 1)).toBe(middleGone)
  expect(without(middleGone, 1)).toBe(middleGone)
})

test('an outfit is made of what is no photo and still there', () =>
  expect(itemsOf(without(withAdded(three, [item(5, 50)]), 2))).toEqual([{id: 5, type: 'ITEM', image: 50}]))
