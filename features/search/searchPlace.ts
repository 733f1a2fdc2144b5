import {currentRoute} from '@/lib/currentRoute'

/** From where a search was opened, for analytics. */
export const searchPlace = () => (currentRoute() === 'WardrobeScreen' ? 'My Profile' : 'Shopping')
