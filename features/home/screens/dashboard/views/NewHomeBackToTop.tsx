import {StyleSheet} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {useDashboard} from '../DashboardContext'

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    height: size.touch,
    justifyContent: 'center',
    marginBottom: space.xl,
    paddingHorizontal: space.xl,
    borderRadius: radius.pill,
  },
})

/** Has the colour of the group that shows. */
export function NewHomeBackToTop() {
  const translate = useTranslate()
  const {color = colors.accent, showTop} = useDashboard()
  return (
    <Touchable style={[styles.button, {backgroundColor: color}]} onPress={showTop}>
      <Text type="name" tone="white">
        {translate('Back To Top')}
      </Text>
    </Touchable>
  )
}
