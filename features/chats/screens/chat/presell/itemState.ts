import type {ChatThread} from '@/api/records/chats'

/** What became of the item that a chat is about, as its viewer sees it. */
export const itemState = ({item_data, from}: ChatThread, me?: string) => {
  if (!item_data?.order_number) return 'free'
  const {username, order_buyer} = item_data
  const isBoughtHere = order_buyer === from.user
  if (username === me && isBoughtHere) return 'sold'
  if (order_buyer === me) return isBoughtHere ? 'bought' : 'boughtElsewhere'
  return 'gone'
}
