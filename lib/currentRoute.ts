let read = (): string | undefined => undefined

/** The screen in front, for those who stand outside of it. */
export const currentRoute = () => read()

export const readRouteFrom = (source: typeof read) => {
  read = source
}
