/** Hears the errors after which the app may no longer work. */
export const onFatal = (handle: (error: unknown) => void) =>
  // Notices of the browser itself come without an error.
  addEventListener('error', ({error}) => error && handle(error))
