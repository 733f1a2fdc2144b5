/** What arrives in one channel. */
export type Channel = {
  /** Event names begin with a dot. */
  listen: <Data>(event: string, heard: (data: Data) => void) => Channel
}

/** The open connection to the server's real-time socket. */
export type Echo = {
  /** Joins a channel that only its members may hear. */
  private: (name: string) => Channel
  leave: (name: string) => void
  /** Names this connection in "X-Socket-Id", so that the server doesn't send a message back to its author. */
  socketId: () => string | undefined
  close: () => void
}

/**
 * Connects for good: after a loss it tries again and joins its channels again. What was said meanwhile is lost, so
 * `onConnect` runs each time. The libraries load here only.
 */
export const openSocket = async (
  host: string,
  headers: Record<string, string>,
  onConnect = () => {},
): Promise<Echo> => {
  const [{default: LaravelEcho}, {io}] = await Promise.all([import('laravel-echo'), import('socket.io-client')])
  const echo = new LaravelEcho<'socket.io'>({
    broadcaster: 'socket.io',
    client: io,
    host,
    auth: {headers},
    transports: ['websocket', 'polling'],
    tryAllTransports: true,
    withoutInterceptors: true,
  })
  const {socket} = echo.connector
  socket.on('connect', () => {
    console.log('Socket: connected')
    onConnect()
  })
  socket.on('disconnect', () => console.log('Socket: disconnected'))
  socket.io.on('reconnect_attempt', (attempt: number) => console.log('Socket: reconnect attempt', attempt))

  return {
    private: name => {
      const joined = echo.private(name)
      const channel: Channel = {
        listen: (event, heard) => {
          joined.listen(event, heard)
          return channel
        },
      }
      return channel
    },
    leave: name => echo.leave(name),
    socketId: () => echo.socketId(),
    close: () => echo.disconnect(),
  }
}
