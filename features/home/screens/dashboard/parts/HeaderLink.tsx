import {StyleSheet} from 'react-native'

import {ChevronRightIcon} from '@/ui/icons/ChevronRightIcon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {size, space} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    minHeight: size.touch,
    paddingHorizontal: space.page,
  },
})

/** The title of a block, which leads to all of what it shows a part of. */
export function HeaderLink({title, onPress}: {title?: string; onPress: () => void}) {
  const {isDark} = useTheme()
  const color = isDark ? colors.white : '#717171'
  return (
    <Touchable style={styles.link} onPress={onPress}>
      <Text type="chip" style={{color}}>
        {title}
      </Text>
      <ChevronRightIcon size={11} color={color} />
    </Touchable>
  )
}
