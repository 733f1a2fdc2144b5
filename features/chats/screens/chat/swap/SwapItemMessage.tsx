import {StyleSheet, View} from 'react-native'

import type {ChatMessage, SwapAnswer} from '@/api/records/chats'
import type {Verdict} from '@/api/records/common'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {useAppSelector} from '@/store'
import {Button} from '@/ui/forms/Button'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

type Props = {
  message: ChatMessage
  /** The viewer has confirmed the swap, and changes no answer any more. */
  isConfirmed: boolean
  onAnswered: (status: SwapAnswer) => void
}

const styles = StyleSheet.create({
  state: {width: 200, gap: space.m, paddingVertical: space.s},
  buttons: {flexDirection: 'row', gap: 10},
  button: {flex: 1},
  link: {alignSelf: 'flex-start'},
})

const answered = {
  mine: {
    ACCEPTED: 'The user has accepted this offer. Congratulations on your swap!',
    DECLINED: 'The user has declined this offer, please choose another item.',
  },
  theirs: {ACCEPTED: 'You have accepted the product.', DECLINED: 'You rejected the product.'},
}

/** What became of an item that one member has asked the other for. */
export function SwapItemMessage({message, isConfirmed, onAnswered}: Props) {
  const {send, isBusy} = useServer({outlives: true})
  const me = useAppSelector(state => state.auth.user?.username)
  const request = message.swap_request_item
  const isMine = message.username === me
  if (!request) return null
  const {id, status} = request
  const answer = async (next: Verdict) => {
    const sent = await send('POST', api.answerSwapItem(id), {body: {status: next}})
    if (sent.ok) onAnswered(next)
  }
  if (status === 'NEW')
    return (
      <View style={styles.state}>
        {!isMine && (
          <>
            <Text type="note">The user has offered to swap for this item</Text>
            <View style={styles.buttons}>
              <Button
                kind="small"
                title="Accept"
                style={styles.button}
                disabled={isBusy}
                onPress={() => void answer('ACCEPTED')}
              />
              <Button
                kind="smallSecond"
                title="Decline"
                style={styles.button}
                disabled={isBusy}
                onPress={() => void answer('DECLINED')}
              />
            </View>
          </>
        )}
      </View>
    )
  const isAccepted = status === 'ACCEPTED'
  return (
    <View style={styles.state}>
      <Text type="note">{answered[isMine ? 'mine' : 'theirs'][status]}</Text>
      {!isMine && !isConfirmed && (
        <Button
          kind="quiet"
          title={isAccepted ? 'Reject' : 'Accept'}
          style={styles.link}
          disabled={isBusy}
          onPress={() => void answer(isAccepted ? 'DECLINED' : 'ACCEPTED')}
        />
      )}
    </View>
  )
}
