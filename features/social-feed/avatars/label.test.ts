import {labelOf} from './label'

test.each([
  ['a user name of seven letters', {username: 'gardena'}, '@gardena'],
  ['a longer one', {username: 'gardener'}, '@gardene...'],
  ['a name', {name: 'Copper Lane'}, 'Copper ...'],
  ['both', {username: 'gia', name: 'Gia'}, '@giaGia'],
  ['a title of ten letters', {title: 'Give Aways'}, 'Give Aways'],
  ['a longer title', {title: 'Give Aways!'}, 'Give Aw...'],
  ['nothing', {}, ''],
])('%s', (_, entry, label) => expect(labelOf(entry)).toBe(label))

test('what is no longer worn has short titles', () => {
  expect(labelOf({title: 'Donate', short_title: 'Give'}, 'second life')).toBe('Give')
})
