import AsyncStorage from '@react-native-async-storage/async-storage'

import {storage} from './storage'

test('a text too long for one row comes back whole, and nothing of it stays behind a short one', async () => {
  const text = `x${'👗'.repeat(600_000)}`
  await storage.set('wardrobe', text)
  const rows = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys())
  expect(Math.max(...rows.map(([, row]) => Buffer.byteLength(row ?? '')))).toBeLessThanOrEqual(2_000_000)
  // Phones keep no half of a character.
  expect(rows.every(([, row]) => Buffer.from(row ?? '').toString() === row)).toBe(true)
  expect((await storage.get('wardrobe')) === text).toBe(true)

  await storage.set('wardrobe', 'short')
  expect(await storage.get('wardrobe')).toBe('short')
  expect(await AsyncStorage.getAllKeys()).toEqual(['wardrobe'])
})
