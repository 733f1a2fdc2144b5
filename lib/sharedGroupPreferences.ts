import type {AccountProfile} from '@/api/records/profiles'
import {sharedArea} from '@/platform/sharedArea'
import type {RootState} from '@/store'

/** What the app tells its share extension, and the screen that the extension asks for in return. */
export type SavedData = Pick<RootState, 'auth' | 'init'> & {
  profiles: AccountProfile[] | null
  screen: string | null
  params: Record<string, unknown> | null
}

const key = 'savedData'

export const sharedGroupPreferences = () => ({
  saveUserDataToSharedStorage: async (data: Partial<SavedData>) => {
    try {
      await sharedArea.set(key, JSON.stringify(data))
    } catch {
      console.log('errorCode1')
    }
  },
  loadUsernameFromSharedStorage: async () => {
    try {
      return await sharedArea.get(key)
    } catch {
      console.log('errorCode2')
      return null
    }
  },
})
