const own = /^\/(api|pictures|outside|pay|label|connect|shops|WishlistCollectionScreen)\//

/** An answer as text. The server's own addresses are kept as paths, since only a request tells under which address the server was reached. */
export const withAddresses = (answer: unknown, origin: string) =>
  JSON.stringify(answer, (_, value: unknown) => (typeof value === 'string' && own.test(value) ? origin + value : value))
