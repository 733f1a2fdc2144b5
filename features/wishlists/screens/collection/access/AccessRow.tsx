import {StyleSheet, View} from 'react-native'

import type {WishlistAccessRow} from '@/api/records/wishlists'
import {UserRow} from '@/features/people/UserRow'
import {Button} from '@/ui/forms/Button'
import {IconButton} from '@/ui/forms/IconButton'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {MoreIcon} from '@/ui/icons/MoreIcon'
import {Avatar} from '@/ui/images/Avatar'
import {Text} from '@/ui/Text'
import {avatarSize, space} from '@/ui/theme/themed'
import type {controlsFor} from './invitation'

type Props = {
  person: WishlistAccessRow
  controls: ReturnType<typeof controlsFor>
  isBusy: boolean
  onOpen: () => void
  onAnswer: (verb: 'accept' | 'deny') => void
  onMore: () => void
}

const styles = StyleSheet.create({
  buttons: {flexDirection: 'row', gap: space.m},
  question: {flexDirection: 'row', gap: 12, paddingVertical: space.m},
  words: {flex: 1, gap: space.l},
  text: {fontSize: 13},
  atEnd: {justifyContent: 'flex-end'},
  // Closer to their own name than to the next one.
  below: {marginTop: -space.m, marginBottom: space.m, marginLeft: avatarSize.row + 12},
})

/** Where a name beside the buttons would be cut after a few letters. */
const narrow = 375

/** Somebody in a shared wishlist, or the question whether to be one of them. */
export function AccessRow({person, controls: {label, answers, more}, isBusy, onOpen, onAnswer, onMore}: Props) {
  const translate = useTranslate()
  const isNarrow = useAppSize().width < narrow
  const isQuestion = !!person.text && person.status === 0
  const buttons = answers && (
    <View style={[styles.buttons, isQuestion ? styles.atEnd : isNarrow && styles.below]}>
      <Button
        kind="small"
        title="Accept"
        aria-label={isQuestion ? undefined : `${translate('Accept')}, @${person.username}`}
        disabled={isBusy}
        onPress={() => onAnswer('accept')}
      />
      <Button
        kind="smallSecond"
        title="Deny"
        aria-label={isQuestion ? undefined : `${translate('Deny')}, @${person.username}`}
        disabled={isBusy}
        onPress={() => onAnswer('deny')}
      />
    </View>
  )
  if (isQuestion)
    return (
      <View style={styles.question}>
        <Avatar url={person.avatar} place="row" />
        <View style={styles.words}>
          <Text type="body" font="ClashDisplayVariableMedium" style={styles.text}>
            {person.text}
          </Text>
          {buttons}
        </View>
      </View>
    )
  return (
    <View>
      <UserRow user={person} onPress={onOpen}>
        {!isNarrow && buttons}
        {!!label && (
          <Text type="note" tone="secondary">
            {translate(label)}
          </Text>
        )}
        {more && (
          <IconButton label="More options" of={`@${person.username}`} style={{marginRight: -10}} onPress={onMore}>
            <MoreIcon />
          </IconButton>
        )}
      </UserRow>
      {isNarrow && buttons}
    </View>
  )
}
