import type {LibraryAsset} from '@/platform/library'
import * as device from '@/platform/device'
import {prepareFile} from './uploadFile'

jest.mock('@/platform/library', () => ({assetPath: async (uri: string) => uri.replace('ph://', 'file:///')}))
jest.mock('@/platform/media', () => ({
  coverOf: async (uri: string) => (uri.includes('bad') ? undefined : `${uri}.cover`),
  smallerPicture: async (uri: string) => `${uri}.small`,
  smallerVideo: async (uri: string) => `${uri}.small#1`,
}))

const asset = (type: string, uri: string, extension?: string): LibraryAsset => ({
  node: {id: uri, type, image: {uri, extension, filename: extension && `one.${extension}`}},
})

test.each([
  ['android', asset('image/png', 'content://1', 'png'), {uri: 'content://1', type: 'image/png', name: 'one.png'}],
  ['android', asset('image/jpeg', 'content://2'), {uri: 'content://2', type: 'image/jpeg', name: '2000000000.jpg'}],
  [
    'android',
    asset('video/webm', 'content://3', 'webm'),
    {uri: 'content://3', type: 'video/webm', name: 'one.webm', thumbnail: 'content://3.cover'},
  ],
  ['android', asset('video/mp4', 'bad'), {uri: 'bad', type: 'video/mp4', name: '2000000000.mp4', thumbnail: undefined}],
  ['ios', asset('image/heic', 'ph://4', 'heic'), {uri: '/4.small', type: 'image/jpeg', name: 'one.heic'}],
  [
    'ios',
    asset('video/mov', 'ph://5', 'mov'),
    {uri: '/5.small', type: 'video/mov', name: 'one.mov', thumbnail: 'file:///5.cover'},
  ],
])('on %s, %j is sent as it should be', async (platform, given, file) => {
  jest.useFakeTimers({now: 2e12})
  jest.replaceProperty(device, 'appPlatform', platform as never)
  expect(await prepareFile(given)).toEqual(file)
})
