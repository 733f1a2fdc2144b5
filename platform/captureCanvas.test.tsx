import type {View} from 'react-native'
import {captureRef} from 'react-native-view-shot'

import {captureCanvas, type CanvasProps} from './captureCanvas'

jest.mock('react-native-view-shot', () => ({captureRef: jest.fn(async () => 'file:///outfit.png')}))

test('an outfit is taken once each of its pictures stands there, and never without one', async () => {
  const drawn = new Map([['coat.png', true]])
  const pictures = ['coat.png', 'hat.png'].map(path => ({path}))
  const canvas = {view: {current: {} as View}, pictures, drawn} as unknown as CanvasProps
  const taken = captureCanvas(canvas)
  await new Promise(resolve => setTimeout(resolve, 100))
  expect(captureRef).not.toHaveBeenCalled()
  drawn.set('hat.png', true)
  expect(await taken).toMatchObject({uri: 'file:///outfit.png'})

  drawn.set('hat.png', false)
  await expect(captureCanvas(canvas)).rejects.toThrow('hat.png')
  expect(captureRef).toHaveBeenCalledTimes(1)
})
