import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import {BackIcon} from '@/ui/icons/BackIcon'
import {Avatar} from '@/ui/images/Avatar'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

export type PostHeaderProps = {
  avatarUrl?: string | null
  /** Small on the cards of a grid. */
  avatarPlace?: 'picture' | 'post'
  authorName?: string
  /** "OWNER" for a shop, "USER" for a member. */
  authorType?: string
  authorLocation?: string
  /** Stands under the location, such as a price. */
  feedItemLongDesc?: ReactNode
  description?: string
  avatarRedirect?: () => void
  moreText?: string
  redirect?: () => void
  customFontColor?: string
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 10},
  author: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10},
  texts: {flex: 1},
})

// With a small avatar the row is less high than a finger needs.
const reach = {top: 6, bottom: 6}
const cases = {OWNER: 'lowercase', USER: 'capitalize'} as const

/** Who or what a card comes from. */
export function PostHeader({avatarUrl, avatarPlace = 'post', authorName, authorType, ...props}: PostHeaderProps) {
  const color = props.customFontColor ? {color: props.customFontColor} : undefined
  const textTransform = cases[authorType as keyof typeof cases] ?? 'uppercase'
  return (
    <View style={styles.row}>
      <Touchable style={styles.author} hitSlop={reach} onPress={props.avatarRedirect}>
        <Avatar url={avatarUrl} place={avatarPlace} />
        <View style={styles.texts}>
          <Text type="smallName" style={[{textTransform}, color]} numberOfLines={1}>
            {authorName}
          </Text>
          {!!props.authorLocation && (
            <Text type="tag" style={color} numberOfLines={1}>
              {props.authorLocation}
            </Text>
          )}
          {props.feedItemLongDesc}
          {!!props.description && (
            <Text type="tag" tone="secondary" style={color} numberOfLines={1}>
              {props.description}
            </Text>
          )}
        </View>
      </Touchable>
      {props.redirect && (
        <Touchable hitSlop={space.l} aria-label={props.moreText} onPress={props.redirect}>
          {props.moreText ? <Text type="tag">{props.moreText}</Text> : <BackIcon />}
        </Touchable>
      )}
    </View>
  )
}
