import type {RootState} from '@/store'

/** Where the app starts: the main screen would only send guests on. */
export const firstRoute = ({auth}: RootState) => (auth.isLoggedIn ? 'MainScreen' : 'LoginScreen')
