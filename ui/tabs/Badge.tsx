import {useEffect, useState} from 'react'
import {View, type ColorValue} from 'react-native'

import {Text} from '../Text'
import {colors} from '../theme/colors'

/** Badges come half a second after their view, when the eye has found the tabs. */
export const useBadgesShown = () => {
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), 500)
    return () => clearTimeout(timer)
  }, [])
  return isShown
}

type Props = {count: number; color: ColorValue; fontSize: number; isBold?: boolean}

/** The number of unread things, beside a tab's title. */
export const Badge = ({count, color, fontSize, isBold}: Props) => (
  <View
    style={{
      minWidth: 18,
      minHeight: 18,
      borderRadius: 9,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: color,
    }}
  >
    <Text
      font="ClashDisplayVariableSemibold"
      style={[{fontSize, lineHeight: fontSize + 3, color: colors.white}, isBold && {fontWeight: 'bold'}]}
    >
      {count}
    </Text>
  </View>
)
