import type {ItemForm} from '../formValues'
import {catchUp} from './catchUp'

const shown = {
  name: 'Coat',
  description: '',
  category: 301,
  size: 'M',
  pictures: [
    {id: 1, path: '/1.jpg'},
    {id: 2, path: '/2.jpg'},
  ],
} as unknown as ItemForm

test.each<[string, Partial<ItemForm>, Partial<ItemForm>, Partial<ItemForm>]>([
  [
    'what only they have changed is theirs',
    {name: 'Cape'},
    {description: 'Warm.'},
    {name: 'Cape', description: 'Warm.'},
  ],
  ['what both have changed is ours', {name: 'Cape'}, {name: 'Mac'}, {name: 'Cape'}],
  ['a size stays with its category', {size: 'L'}, {category: 302, size: '40'}, {category: 301, size: 'L'}],
  [
    'photos of both are there, and those that one has taken out are gone',
    {pictures: [{id: 3, path: '/3.jpg'}, ...shown.pictures]},
    {pictures: [shown.pictures[1]!, {id: 4, path: '/4.jpg'}]},
    {pictures: [3, 2, 4].map(id => ({id, path: `/${id}.jpg`}))},
  ],
  [
    'an item keeps a photo though each has taken out what the other has kept',
    {pictures: shown.pictures.slice(1)},
    {pictures: shown.pictures.slice(0, 1)},
    {pictures: shown.pictures.slice(0, 1)},
  ],
])('%s', (_, ours, theirs, expected) => {
  expect(catchUp({...shown, ...ours}, shown, {...shown, ...theirs}).form).toMatchObject(expected)
})

test('what was sent and is changed back is sent again', () => {
  const {known} = catchUp({...shown, name: 'Cape'}, shown, shown)
  expect(catchUp(shown, known, {...shown, name: 'Cape'}).form.name).toBe('Coat')
})
