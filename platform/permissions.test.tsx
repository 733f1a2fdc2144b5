import * as picker from 'expo-image-picker'
import {Alert, Platform} from 'react-native'

import {checkPlatformCameraPermission, checkPlatformPhotoLibraryPermission} from './permissions'

jest.mock('expo-image-picker', () => ({
  getCameraPermissionsAsync: jest.fn(),
  getMediaLibraryPermissionsAsync: jest.fn(),
}))

const inSettings = 'Open Settings, then tap Permissions and turn on Files and media'

test.each([
  ['ios', 'denied', false, 'Go to Settings and tap "Photos"'],
  ['android', 'denied', false, inSettings],
  ['ios', 'undetermined', true, undefined],
  ['android', 'undetermined', true, undefined],
  ['ios', 'granted', true, undefined],
] as const)('on %s a permission that is %s', async (os, status, allowed, message) => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation()
  alert.mockClear()
  jest.replaceProperty(Platform, 'OS', os)
  jest
    .mocked(picker.getMediaLibraryPermissionsAsync)
    .mockResolvedValue({status} as picker.MediaLibraryPermissionResponse)
  expect(await checkPlatformPhotoLibraryPermission()).toBe(allowed)
  expect(alert.mock.calls[0]?.[1]).toBe(message)
})

test('a permission that cannot be read counts as given', async () => {
  jest.mocked(picker.getCameraPermissionsAsync).mockRejectedValue(new Error('no camera'))
  expect(await checkPlatformCameraPermission()).toBe(true)
})
