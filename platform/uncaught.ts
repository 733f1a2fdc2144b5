declare const ErrorUtils: {setGlobalHandler: (handle: (error: unknown, isFatal?: boolean) => void) => void}

/** Hears the errors after which the app may no longer work. */
export const onFatal = (handle: (error: unknown) => void) =>
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    console.error(error)
    if (isFatal) handle(error)
  })
