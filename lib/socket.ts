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
