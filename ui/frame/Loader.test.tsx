import {render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'

import {withStore} from '@/testing/withStore'
import {OverlayHost} from '../overlay/Overlay'
import {Loader} from './Loader'

test('keyboards and readers of the screen find nothing below the busy layer', () => {
  render(
    <OverlayHost>
      <Text>A form that is being saved</Text>
      <Loader />
    </OverlayHost>,
    {wrapper: withStore()},
  )
  expect(screen.queryByText(/form/)).toBeNull()
})
