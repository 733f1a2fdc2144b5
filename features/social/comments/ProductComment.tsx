import {StyleSheet, View} from 'react-native'

import type {Comment} from '@/api/records/social'
import type {Id} from '@/api/route'
import {timeAgo} from '@/lib/dates'
import {useAppSelector} from '@/store'
import {Spinner} from '@/ui/frame/Spinner'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Avatar} from '@/ui/images/Avatar'
import {SwipeRow} from '@/ui/lists/SwipeRow'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {CommentLike} from './CommentLike'
import {FormatComment} from './FormatComment'
import type {Thread} from './useThreads'

type Actions = {
  onLike: (id: Id, like: boolean) => Promise<boolean | undefined>
  onOpenMember: (username: string) => void
  onReply: (comment: Comment) => void
  onReport: (id: Id) => void
  /** Takes an own comment away, or a reply to the comment `of`. */
  onRemove: (comment: Comment, of?: Id) => void
  onShowReplies: (of: Id) => void
  onHideReplies: (of: Id) => void
}
type Props = Actions & {
  comment: Comment
  replies: Thread & {count: number}
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12, paddingLeft: space.page, paddingRight: space.m, paddingVertical: space.m},
  reply: {paddingLeft: 72},
  texts: {flex: 1, gap: 2},
  below: {flexDirection: 'row', alignItems: 'center', gap: space.l},
  more: {marginLeft: 72, minHeight: 44, justifyContent: 'center', alignSelf: 'flex-start'},
})

type LineProps = Omit<Actions, 'onShowReplies' | 'onHideReplies' | 'onReply'> & {
  comment: Comment
  of?: Id
  onReply?: () => void
}

function Line({comment, of, onReply, onLike, onOpenMember, onReport, onRemove}: LineProps) {
  const translate = useTranslate()
  const me = useAppSelector(state => state.auth.user?.username)
  const isReply = of !== undefined
  const {id, username, avatar, created_at} = comment
  const isOwn = !!me && username === me
  return (
    <SwipeRow
      action={isOwn ? 'Remove' : 'Report'}
      of={username}
      onPress={() => {
        if (isOwn) onRemove(comment, of)
        else onReport(id)
      }}
    >
      <View style={[styles.row, isReply && styles.reply]}>
        <Avatar url={avatar} place={isReply ? 'chat' : 'post'} />
        <View style={styles.texts}>
          {!!username && <Text type="name">{`@${username}`}</Text>}
          <FormatComment comment={comment} isReply={isReply} onOpenMember={onOpenMember} />
          <View style={styles.below}>
            <Text type="note" tone="secondary">
              {timeAgo(created_at)}
            </Text>
            {onReply && (
              <Touchable hitSlop={12} aria-label={`${translate('Reply')}, ${username}`} onPress={onReply}>
                <Text type="chip" tone="secondary">
                  {translate('Reply')}
                </Text>
              </Touchable>
            )}
          </View>
        </View>
        <CommentLike comment={comment} isReply={isReply} onLike={onLike} />
      </View>
    </SwipeRow>
  )
}

/** A comment with the replies to it. */
export function ProductComment({comment, replies, onReply, onShowReplies, onHideReplies, ...actions}: Props) {
  const translate = useTranslate()
  const {id} = comment
  const {items, isOpen, isRunning, count, page, pages} = replies
  const more = (text: string, onPress: () => void, end = '') => (
    <Touchable style={styles.more} onPress={onPress}>
      <Text type="chip" tone="secondary">{`—  ${translate(text)}${end}`}</Text>
    </Touchable>
  )
  return (
    <>
      <Line comment={comment} onReply={() => onReply(comment)} {...actions} />
      {isOpen && items.map(reply => <Line key={reply.id} comment={reply} of={id} {...actions} />)}
      {isOpen && isRunning && <Spinner style={{padding: space.m}} />}
      {!isOpen && count > 0 && more('View more replies ', () => onShowReplies(id), ` (${count})`)}
      {isOpen &&
        !isRunning &&
        !!items.length &&
        (page < pages
          ? more('Show more replies ', () => onShowReplies(id))
          : more('Hide replies ', () => onHideReplies(id)))}
    </>
  )
}
