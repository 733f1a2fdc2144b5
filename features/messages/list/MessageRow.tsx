import {memo, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import {isLink} from '@/lib/isLink'
import {openOutside} from '@/platform/openOutside'
import {useAppSelector} from '@/store'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Avatar} from '@/ui/images/Avatar'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {avatarSize, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {bubbleColor} from './bubble'
import {MessagePhotos} from './MessagePhotos'
import {authorOf, cornersOf, type AnyMessage, type ChatKind, type Place} from './placing'
import {SupportBadge} from './SupportBadge'

type Props = Place & {
  message: AnyMessage
  kind: ChatKind
  isOwn: boolean
  /** What was shared, offered or proposed with it. */
  card?: ReactNode
  /** Replaces the picture that came with the message. */
  avatar?: string | null
  /** How long ago it was sent. */
  time?: string
  /** Opens what can be done with the message. */
  onHold?(message: AnyMessage): void
}

const styles = StyleSheet.create({
  day: {textAlign: 'center', marginVertical: space.l},
  row: {flexDirection: 'row', alignItems: 'flex-end', gap: space.m, paddingHorizontal: space.page},
  own: {justifyContent: 'flex-end'},
  column: {flexShrink: 1, maxWidth: '78%', alignItems: 'flex-start'},
  ownColumn: {alignItems: 'flex-end'},
  aboveTime: {marginBottom: 15},
  hidden: {opacity: 0},
  // Without a limit a browser makes it as wide as its longest word.
  bubble: {maxWidth: '100%', minHeight: 30, paddingHorizontal: 15, paddingVertical: 7, backgroundColor: bubbleColor},
  support: {backgroundColor: colors.accent},
  link: {textDecorationLine: 'underline'},
  time: {fontSize: 9, lineHeight: 15},
})

const reach = {top: 5, bottom: 5}

/** Whose message it is, beside the last one of a run. */
function Author({message, isLast, kind, avatar, showsTime}: Props) {
  const navigate = useNavigate()
  const me = useAppSelector(state => state.auth.user?.username)
  const {username, role, avatar: sent} = authorOf(message)
  const isShown = isLast || kind === 'wishlist'
  const open = () => (username === me ? navigate('WardrobeScreen') : navigate('UserProfileScreen', {username}))
  const style = showsTime && styles.aboveTime
  if (!isShown) return <View style={{width: avatarSize.chat}} />
  return (
    <Touchable style={style} aria-label={`@${username}`} hitSlop={7} onPress={open}>
      {role === 'ADMIN' ? <SupportBadge /> : <Avatar url={avatar ?? sent} place="chat" />}
    </Touchable>
  )
}

function Bubble({message, run, kind, isOwn, onHold}: Props) {
  const text = message.message
  const hold = onHold && (() => onHold(message))
  const opens = kind !== 'discussion' && isLink(text)
  const isSupport = authorOf(message).role === 'ADMIN'
  return (
    <Touchable
      style={[styles.bubble, isSupport && styles.support, cornersOf(run, isOwn)]}
      role={opens ? 'link' : 'button'}
      hitSlop={reach}
      delayLongPress={100}
      onLongPress={hold}
      onPress={opens ? () => void openOutside(text.trim()) : hold}
    >
      <Text type="body" tone={isSupport ? 'white' : 'ink'} style={opens && styles.link}>
        {text}
      </Text>
    </Touchable>
  )
}

/** One message, with the day above the first one of each. A list draws all its rows again at each step of a scroll: this one only if it differs. */
export const MessageRow = memo(function MessageRow(props: Props) {
  const {message, isLast, day, time, kind, isOwn, card} = props
  const translate = useTranslate()
  const answered = message.swap_request_item && message.swap_request_item.status !== 'NEW'
  return (
    <View style={{paddingBottom: isLast ? 8 : 2}}>
      {!!day && (
        <Text type="note" tone={kind === 'discussion' ? 'main' : 'secondary'} style={styles.day}>
          {day}
        </Text>
      )}
      <View style={[styles.row, isOwn && styles.own]}>
        {!isOwn && <Author {...props} />}
        <View style={[styles.column, isOwn && styles.ownColumn]}>
          {message.isDeleted ? (
            <Text type="note" tone="secondary">
              {translate('Message deleted')}
            </Text>
          ) : (
            <>
              {card}
              {!!message.files?.length && <MessagePhotos files={message.files} />}
              {!!message.message && !answered && <Bubble {...props} />}
            </>
          )}
          {!!time && (
            <Text type="note" tone="secondary" style={styles.time}>
              {time}
            </Text>
          )}
        </View>
      </View>
    </View>
  )
})
