import {StyleSheet} from 'react-native'

import type {ChatMessage, SharedItem} from '@/api/records/chats'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {SharedCard} from './cards/SharedCard'
import {ItemNotice} from './presell/ItemNotice'
import {usePresell} from './presell/usePresell'
import {SwapItemMessage} from './swap/SwapItemMessage'
import {SwapPanel} from './swap/SwapPanel'
import {swapPanel} from './swap/swapStep'
import type {OpenChat} from './useChat'

const styles = StyleSheet.create({title: {textAlign: 'center', marginBottom: space.l}})

/** What messages carry besides words, and what stands above and below them in a chat about an offer or a swap. */
export const useMessageCards = (open: OpenChat) => {
  const {chat, change, reload} = open
  const translate = useTranslate()
  const presell = usePresell(open)
  const isSwap = chat?.sub_type === 'SWAP_REQUEST'
  const isOffer = chat?.sub_type === 'PRESELL'
  const isConfirmed = !!chat && isSwap && swapPanel(chat).iAccepted

  const above = (message: ChatMessage) => {
    if (!message.item) return null
    if (isOffer) return presell.offerIn(message)
    return (
      <>
        <SharedCard item={message.item as SharedItem} screen={message.screen} withPrice={!isSwap} />
        {isSwap && (
          <SwapItemMessage
            message={message}
            isConfirmed={isConfirmed}
            onAnswered={status => {
              change(message.id, one => ({...one, swap_request_item: {...one.swap_request_item!, status}}))
              reload()
            }}
          />
        )}
      </>
    )
  }
  return {
    above,
    head: isOffer ? (
      presell.head
    ) : isSwap ? (
      <Text type="bigName" style={styles.title}>
        {translate('SWAP - CHAT')}
      </Text>
    ) : null,
    below: chat && (
      <>
        {!!chat.item_data && <ItemNotice chat={chat} />}
        {isSwap && <SwapPanel chat={chat} reload={reload} />}
        {isOffer && presell.sheets}
      </>
    ),
  }
}
