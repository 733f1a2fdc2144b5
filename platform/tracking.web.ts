/** Browsers don't ask, and the services that follow users are off in them. */
export const mayTrack = async () => true
export const askToTrack = async () => true
