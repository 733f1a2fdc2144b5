export const startPush = () => {}
export const setPushUser = (_id: string | undefined) => {}
export const onPushLink = (_opened: (url: string) => void) => () => {}
