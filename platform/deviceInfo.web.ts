import {storage} from './storage'

/** Browsers hide the model; the system is the most they tell. */
export const deviceModel = () => navigator.platform

/** Browsers have no number of their own: the first start draws one. */
export const deviceUniqueId = async () => (await storage.get('deviceUniqueId')) || crypto.randomUUID()
