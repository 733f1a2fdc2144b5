import {clipOrder, libraryOrder, photoOrder} from './quickAddForms'

const photo = {uri: '/a.jpg', type: 'image/jpeg', name: 'a.jpg'}
const clip = {uri: '/b.mov', type: 'video/mp4', name: 'b.mov'}
const cover = {uri: '/c.jpg', type: 'image/jpeg', name: expect.stringMatching(/^\d+\.jpg$/)}
const simple = 'order[products][0]'

test.each([
  [
    'a photo',
    photoOrder(photo),
    [
      ['order[products][][type]', 'SIMPLE'],
      ['order[products][][images][]', photo],
    ],
  ],
  [
    'a clip',
    clipOrder(clip, '/c.jpg'),
    [
      [`${simple}[type]`, 'SIMPLE'],
      [`${simple}[videos][0][content]`, {uri: '/b.mov', type: 'video/quicktime', name: 'video.mov'}],
      [`${simple}[videos][0][cover_image_url]`, cover],
      [`${simple}[videos][0][type]`, 'user'],
    ],
  ],
  [
    'photos and clips together',
    libraryOrder([photo, {...clip, thumbnail: '/c.jpg'}, clip]),
    [
      [`${simple}[type]`, 'SIMPLE'],
      [`${simple}[files][0]`, photo],
      [`${simple}[files][1][content]`, clip],
      [`${simple}[files][1][type]`, 'user'],
      [`${simple}[files][1][cover_image_url]`, cover],
      [`${simple}[files][2]`, clip],
    ],
  ],
])('%s goes out in the order that the server reads', (_, fields, expected) => {
  expect(Object.entries(fields)).toEqual(expected)
})
