import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {HeartIcon} from '@/ui/icons/HeartIcon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {size} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {title: string; icon: ReactNode; isOn?: boolean; onPress: () => void}

const styles = StyleSheet.create({
  button: {minWidth: size.touch, minHeight: size.touch, alignItems: 'center', justifyContent: 'center'},
})

/** An icon with its words below, beside the search of a feed. */
export function FeedButton({title, icon, ...touchable}: Props) {
  const translate = useTranslate()
  return (
    <Touchable style={styles.button} {...touchable}>
      {icon}
      <Text type="tag">{translate(title)}</Text>
    </Touchable>
  )
}

/** Shows what the member has liked, and nothing else. */
export const LikesButton = ({isOn, onPress}: Pick<Props, 'isOn' | 'onPress'>) => (
  <FeedButton
    title={isOn ? 'Liked' : 'My Likes'}
    icon={<HeartIcon size={22} color={isOn ? colors.pink : undefined} filled={isOn} />}
    isOn={isOn}
    onPress={onPress}
  />
)
