import {render, screen} from '@testing-library/react-native'
import {TextInput} from 'react-native'

import {withStore} from '@/testing/withStore'
import {Html} from './Html'

jest.mock('./html/HtmlText', () => {
  throw new Error('Offline')
})

test('without its script a text shows plainly, and takes nothing away around it', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  render(
    <>
      <Html html="<b>gia</b> liked <i>your post</i>" />
      <TextInput defaultValue="Half a sen" />
    </>,
    {wrapper: withStore()},
  )
  expect(screen.getByText('gia liked your post')).toBeOnTheScreen()
  // The failure comes a moment later.
  await new Promise(done => setTimeout(done, 50))
  expect(screen.getByText('gia liked your post')).toBeOnTheScreen()
  expect(screen.getByDisplayValue('Half a sen')).toBeOnTheScreen()
})
