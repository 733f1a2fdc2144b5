import type {ChatThread} from '@/api/records/chats'
import {useAppSelector} from '@/store'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {Notice} from '../Notice'
import {itemState} from './itemState'

const words = {
  sold: ['Item was sold!', 'Go to order details'],
  bought: ['Purchase successful', 'Go to order details'],
  gone: ['Item is unavailable', 'The item was sold or deleted'],
  boughtElsewhere: undefined,
  free: undefined,
}

/** Tells what became of the item that a chat is about. */
export function ItemNotice({chat}: {chat: ChatThread}) {
  const translate = useTranslate()
  const me = useAppSelector(state => state.auth.user?.username)
  const [title, line] = words[itemState(chat, me)] ?? []
  if (!title) return null
  return (
    <Notice>
      <Text type="bigName" tone="ink">
        {translate(title)}
      </Text>
      <Text type="note" tone="ink">
        {translate(line)}
      </Text>
    </Notice>
  )
}
