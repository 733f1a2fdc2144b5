import {StyleSheet} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    height: size.touch,
    justifyContent: 'center',
    paddingHorizontal: space.xl,
    borderRadius: radius.pill,
  },
})

/** Stands at the end of the dashboard. */
export function NewHomeBackToTop({color, handleOnPress}: {color?: string; handleOnPress: () => void}) {
  const translate = useTranslate()
  return (
    <Touchable style={[styles.button, {backgroundColor: color ?? colors.accent}]} onPress={handleOnPress}>
      <Text type="name" tone="white">
        {translate('Back To Top')}
      </Text>
    </Touchable>
  )
}
