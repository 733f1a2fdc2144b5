import {render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'

import {withStore} from '@/testing/withStore'
import {ConfirmModal} from './ConfirmModal'
import {OverlayHost} from './Overlay'
import {ProviderPage} from './ProviderPage'

test("a provider's page covers the question that led to it", () => {
  render(
    <OverlayHost>
      <ProviderPage title="Instagram" onClose={() => {}}>
        <Text>Sign in</Text>
      </ProviderPage>
      <ConfirmModal mainText="Connect it?" />
    </OverlayHost>,
    {wrapper: withStore()},
  )
  expect(screen.getByText('Sign in')).toBeOnTheScreen()
  expect(screen.queryByText('Connect it?')).toBeNull()
})
