/** Phones end an app without a question. */
export const askBeforeUnload = () => () => {}
