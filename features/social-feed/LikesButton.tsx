import {StyleSheet} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {HeartIcon} from '@/ui/icons/HeartIcon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {size} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({
  button: {minWidth: size.touch, minHeight: size.touch, alignItems: 'center', justifyContent: 'center'},
})

/** Shows what the member has liked, and nothing else. */
export function LikesButton({isOn, onPress}: {isOn: boolean; onPress: () => void}) {
  const translate = useTranslate()
  return (
    <Touchable style={styles.button} isOn={isOn} onPress={onPress}>
      <HeartIcon size={22} color={isOn ? colors.pink : undefined} filled={isOn} />
      <Text type="tag">{translate(isOn ? 'Liked' : 'My Likes')}</Text>
    </Touchable>
  )
}
