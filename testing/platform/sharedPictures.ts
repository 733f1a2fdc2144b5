export const takeSharedRecord = async () => undefined
