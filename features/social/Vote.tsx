import {Pressable, StyleSheet, View} from 'react-native'

import type {ListedItem} from '@/api/records/items'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {ThumbIcon} from '@/ui/icons/ThumbIcon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {useVote} from './cards/useVote'

export type VoteProps = {
  /** As the server sent it. Without `vote_stats` it is not up for a vote. */
  item?: ListedItem
  isVotingEnabled?: boolean
  /** The card is a small one. */
  twoColGrid?: boolean
  /** The page of a shop, which is then voted on instead. */
  customItemUrl?: string
  /** It lies over a page, and a tap beside the thumbs takes it away. */
  inWebView?: boolean
  setIsVotingEnabled?: (isEnabled: false) => void
}

const styles = StyleSheet.create({
  dim: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    cursor: 'auto',
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
  darker: {backgroundColor: colors.behindSheet},
  side: {alignItems: 'center', margin: 10, gap: 5},
  button: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 35,
    borderWidth: 3,
    borderColor: 'transparent',
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
  small: {width: 60, height: 60, borderRadius: 30},
  voted: {backgroundColor: 'rgba(255,255,255,0.9)'},
  down: {transform: [{rotate: '180deg'}]},
  // Keeps both thumbs on one line while one of them has no count.
  count: {minHeight: space.l, fontSize: 14, fontWeight: '700'},
})

const thumbs = [
  {rate: 1, side: 'up', label: 'Up', edge: '#88C98F', line: '#88C98F'},
  {rate: 0, side: 'down', label: 'Down', edge: '#CE3167', line: '#B6315E'},
] as const

/** Lies over the picture of a product and lets members vote on it. */
export function Vote({isVotingEnabled, ...props}: VoteProps) {
  const canVote = props.customItemUrl !== undefined || !!props.item?.vote_stats
  return isVotingEnabled && canVote ? <Thumbs {...props} /> : null
}

function Thumbs({item, twoColGrid, customItemUrl, ...page}: Omit<VoteProps, 'isVotingEnabled'>) {
  const translate = useTranslate()
  const {vote, stats, press} = useVote(item, customItemUrl)
  const hasVoted = vote !== null
  return (
    <Pressable
      style={[styles.dim, page.inWebView && styles.darker]}
      accessible={false}
      tabIndex={-1}
      onPress={() => page.inWebView && page.setIsVotingEnabled?.(false)}
    >
      {thumbs.map(({rate, side, label, edge, line}) => {
        const isChosen = vote === rate
        const count = (hasVoted && stats[side]) || undefined
        return (
          <View key={side} style={styles.side}>
            <Touchable
              style={[
                styles.button,
                twoColGrid && styles.small,
                hasVoted && styles.voted,
                isChosen && {borderColor: edge},
              ]}
              aria-label={[translate(label), item?.name, count].filter(Boolean).join(', ')}
              isOn={isChosen}
              onPress={() => void press(rate)}
            >
              <View style={[{opacity: isChosen || !hasVoted ? 0.84 : 1}, side === 'down' && styles.down]}>
                <ThumbIcon size={twoColGrid ? 30 : 40} color={isChosen ? line : hasVoted ? '#4B4D4D' : colors.white} />
              </View>
            </Touchable>
            {hasVoted && (
              <Text type="note" tone="white" style={styles.count}>
                {count}
              </Text>
            )}
          </View>
        )
      })}
    </Pressable>
  )
}
