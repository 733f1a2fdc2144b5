import {StyleSheet, View} from 'react-native'

import {withoutMarks} from '@/lib/withoutMarks'
import {Html} from '@/ui/Html'
import {Avatar} from '@/ui/images/Avatar'
import {Text} from '@/ui/Text'
import {size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {
  avatar?: string | null
  /** The server's own words, which may have marks in them. */
  title?: string
  username?: string
  /** Of the first thing in the block. */
  type?: string
  onPress?: () => void
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: size.touch, marginHorizontal: space.page},
  words: {flex: 1},
  title: {fontSize: 13, lineHeight: 18},
})

const marks = /[<&]/

/** Whose block it is, and what it is about. */
export function Header({avatar, title, username, type, onPress}: Props) {
  const isBold = !title || type === 'GUIDE'
  const words = title || `@${username ?? ''}`
  return (
    <Touchable style={styles.row} aria-label={withoutMarks(words)} onPress={onPress}>
      <Avatar url={avatar} place={25} />
      <View style={styles.words}>
        {title && marks.test(title) ? (
          <Html html={`<div>${title}</div>`} style={styles.title} />
        ) : (
          <Text type={isBold ? 'name' : 'body'} style={styles.title} numberOfLines={2}>
            {words}
          </Text>
        )}
      </View>
    </Touchable>
  )
}
