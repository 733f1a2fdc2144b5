export const mayTrack = async () => true
export const askToTrack = async () => true
