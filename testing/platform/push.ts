export const startPush = () => {}
export const setPushUser = (_id: string | undefined) => {}
export const askForPush = async () => false
export const onPushLink = (_opened: (url: string) => void) => () => {}
