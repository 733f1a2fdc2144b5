import {labelOf, sizeTexts} from './labels'

test.each([
  ['its value', {value: 'Women', name: 'W'}, 'Women'],
  ['its path', {path: 'Clothes/Coats', name: 'Coats'}, 'Clothes/Coats'],
  ['the printed size', {data: {table: {print: '38', international: 'M'}}}, '38'],
  ['else the international one', {data: {table: {print: '', international: 'M'}}}, 'M'],
  ['its name', {name: 'Coats'}, 'Coats'],
])('an interest is called by %s', (_, entry, label) => expect(labelOf(entry)).toBe(label))

test('sizes come by group', () => {
  const [clothes, shoes] = [{name: 'Clothes'}, {name: 'Shoes'}]
  const sizes = [
    {id: 1, value: 'M', group: clothes},
    {id: 2, value: '', group: shoes, data: {table: {print: '38'}}},
    {id: 3, value: 'L', group: clothes},
    {id: 4, value: '', data: {table: {age: '4'}}},
  ]
  expect(sizeTexts(sizes)).toEqual(['M, L', '38', '4'])
})
