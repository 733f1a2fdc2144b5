import type {ChatMessage, ChatThread} from '@/api/records/chats'

/** Who looks at a chat, and whom they talk to. */
export const sidesOf = ({part, from, to}: ChatThread) =>
  part === 'from' ? {mine: from, other: to} : {mine: to, other: from}

export const isOwnIn = ({part}: ChatThread, {send}: ChatMessage) => (part === 'from') === (send === 1)

/** The side that wrote a message. */
export const senderIn = ({from, to}: ChatThread, {send}: ChatMessage) => (send ? from : to)
