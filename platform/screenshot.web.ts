/** Browsers tell nobody of screenshots. */
export const addScreenshotListener = (_taken: () => void) => () => {}
