import {launchImageLibraryAsync} from 'expo-image-picker'

import {alert} from './alert'
import {choosePictures} from './pictures'

jest.mock('expo-image-picker', () => ({launchImageLibraryAsync: jest.fn()}))
jest.mock('./alert')

test('a photo that the system cannot hand over is told of', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  jest.mocked(launchImageLibraryAsync).mockRejectedValue(new Error('The photo lies in a cloud'))
  expect(await choosePictures()).toEqual([])
  expect(alert).toHaveBeenCalledWith('This picture cannot be read.')
})
