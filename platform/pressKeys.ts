/** Phones press nothing by keys. */
export const followPressKeys = () => {}
