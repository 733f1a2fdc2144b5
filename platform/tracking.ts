import {getTrackingPermissionsAsync, requestTrackingPermissionsAsync} from 'expo-tracking-transparency'

// Where the system has no such question, both answer that it is granted.

/** Whether services of other makers may hear of what the user does. */
export const mayTrack = async () => (await getTrackingPermissionsAsync()).granted

/** Asks the user, whom the system asks only once; the answer is that of `mayTrack`. */
export const askToTrack = async () => (await requestTrackingPermissionsAsync()).granted
