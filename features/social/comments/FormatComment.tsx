import {Text as Words} from 'react-native'

import type {Comment} from '@/api/records/social'
import {Text} from '@/ui/Text'
import {ClashDisplayVariableSemibold} from '@/ui/theme/fonts'
import {themed} from '@/ui/theme/themed'
import {formatted} from './mentions'

type Props = {
  comment: Comment
  isReply?: boolean
  onOpenMember: (username: string) => void
}

const useStyles = themed(theme => ({
  // The accent itself is too pale for letters of this size.
  member: {...ClashDisplayVariableSemibold, color: theme.success},
}))

/** The text of a comment, in which the names of members lead to them. */
export function FormatComment({comment, isReply, onOpenMember}: Props) {
  const styles = useStyles()
  return (
    <Text type={isReply ? 'caption' : 'note'} font="BodyNormal">
      {formatted(comment).map(({part, username}, at) =>
        username ? (
          <Words key={at} role="link" style={styles.member} onPress={() => onOpenMember(username)}>
            {part}
          </Words>
        ) : (
          part
        ),
      )}
    </Text>
  )
}
