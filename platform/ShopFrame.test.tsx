import {render} from '@testing-library/react-native'
import {createRef} from 'react'

import {ShopFrame, type ShopFrameHandle} from './ShopFrame'

const mockRun = jest.fn()
jest.mock('react-native-webview', () => ({
  WebView: ({ref}: {ref: {current: object}}) => {
    ref.current = {injectJavaScript: mockRun}
    return null
  },
}))

test('the frame goes to web pages, and runs no script that calls itself one', () => {
  const frame = createRef<ShopFrameHandle>()
  const events = {onStart: jest.fn(), onLoad: jest.fn(), onMove: jest.fn(), onMessage: jest.fn(), onFail: jest.fn()}
  render(<ShopFrame ref={frame} url="https://shop.example.test/" title="Shop" {...events} />)
  const seen = 'https://shop.example.test/?q=";alert(1)//'
  frame.current?.go('javascript:alert(1)')
  frame.current?.go(seen)
  expect(mockRun).toHaveBeenCalledTimes(1)
  const page = {href: ''}
  new Function('location', 'alert', String(mockRun.mock.calls[0]?.[0]))(page, () => expect(true).toBe(false))
  expect(page.href).toBe(seen)
})
