import {useState} from 'react'

import type {AdditionalBlock} from '@/api/records/chats'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'

const known = ['SEARCH_FRIEND', 'CONNECT_CONTACTS'] as const
export type HintName = (typeof known)[number]

/** The hints below the inbox that the user hasn't closed. */
export const useHints = (blocks: readonly AdditionalBlock[] = []) => {
  const {send} = useServer()
  const [closed, setClosed] = useState<readonly HintName[]>([])
  const names = known.filter(name => !closed.includes(name) && blocks.some(block => block.name === name))
  const close = async (name: HintName) => {
    const block = blocks.find(one => one.name === name)
    const answer = block && (await send('POST', api.closeAdditionalBlock(block.id)))
    if (answer && !answer.ok && answer.popup) return
    setClosed(now => [...now, name])
  }
  return {names, close: (name: HintName) => void close(name)}
}
