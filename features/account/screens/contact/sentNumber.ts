/** Numbers go to the server without the plus sign with which the app keeps them. */
export const sentNumber = (number: string) => number.replace(/^\+/, '')
