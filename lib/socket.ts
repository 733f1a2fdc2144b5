/** What arrives in one channel. */
type Channel = {
  /** Event names begin with a dot. */
  listen: <Data>(event: string, heard: (data: Data) => void) => Channel
  /** Ends what was listened to here. Others who have joined the channel go on hearing it. */
  leave: () => void
}

/** The open connection to the server's real-time socket. */
export type Echo = {
  /** Joins a channel that only its members may hear. */
  private: (name: string) => Channel
  /** Tells of each new connection, until the answer is called. What was said before it is lost, and can be asked for. */
  onConnect: (connected: () => void) => () => void
  /** Names this connection in "X-Socket-Id", so that the server doesn't send a message back to its author. */
  socketId: () => string | undefined
  close: () => void
}

/** Connects for good: after a loss it tries again and joins its channels again. The libraries load here only. */
export const openSocket = async (host: string, headers: Record<string, string>): Promise<Echo> => {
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
  socket.on('connect', () => console.log('Socket: connected'))
  socket.on('disconnect', () => console.log('Socket: disconnected'))
  socket.io.on('reconnect_attempt', (attempt: number) => console.log('Socket: reconnect attempt', attempt))

  /** Who has joined a channel, by its name. */
  const joined = new Map<string, Set<Channel>>()
  return {
    private: name => {
      const source = echo.private(name)
      const ends: (() => void)[] = []
      const everyone = joined.get(name) ?? new Set()
      const channel: Channel = {
        listen: (event, heard) => {
          const hear = (data: Parameters<typeof heard>[0]) => heard(data)
          source.listen(event, hear)
          ends.push(() => source.stopListening(event, hear))
          return channel
        },
        leave: () => {
          for (const end of ends.splice(0)) end()
          if (everyone.delete(channel) && !everyone.size) echo.leave(name)
        },
      }
      joined.set(name, everyone.add(channel))
      return channel
    },
    onConnect: connected => {
      const tell = () => connected()
      socket.on('connect', tell)
      return () => void socket.off('connect', tell)
    },
    socketId: () => echo.socketId(),
    close: () => echo.disconnect(),
  }
}
