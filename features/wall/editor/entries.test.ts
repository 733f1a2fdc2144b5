import {contentOf, withOffered, type PostEntry} from './entries'

const photos = [
  {id: 7, preview: '/7.jpg'},
  {id: 8, preview: '/8.jpg'},
]
const items = [{product: {id: 7, img: '/coat.svg'}}]
const media = [{id: 'a', imageUrl: 'https://media.example.test/a.jpg', product: {id: 'a', media_type: 'IMAGE'}}]

const all = withOffered(withOffered(withOffered([], 'photo', photos), 'item', items), 'social', media)

test.each<[string, readonly PostEntry[], object]>([
  [
    'photos and items with one id are two things, and each goes where it belongs',
    all,
    {images: [7, 8, 'https://media.example.test/a.jpg'], targets: [{type: 'items', id: 7}]},
  ],
  [
    'what comes a second time is there once',
    withOffered(withOffered(all, 'photo', photos), 'item', items),
    contentOf(all),
  ],
  ['a post may be words alone', [], {images: [], targets: []}],
])('%s', (_, entries, content) => expect(contentOf(entries)).toEqual(content))

test('a post that was opened for one thing shares that alone', () => {
  expect(contentOf(all, {type: 'stylings', id: 42}).targets).toEqual([{type: 'stylings', id: 42}])
})
