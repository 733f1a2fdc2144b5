import {ScrollView, StyleSheet, View} from 'react-native'

import {MenuRow} from '@/ui/forms/MenuRow'
import {VeskButton} from '@/ui/forms/VeskButton'
import {Screen} from '@/ui/frame/Screen'
import {ChevronRightIcon} from '@/ui/icons/ChevronRightIcon'
import {useNavigate} from '@/ui/navigate'
import {colors} from '@/ui/theme/colors'
import {size, space} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {TakeBackBanners} from './hub/TakeBackBanners'

const styles = StyleSheet.create({
  page: {gap: space.xl, paddingBottom: space.xl},
  buttons: {gap: space.gap, paddingHorizontal: space.page},
})

/** Introduces taking back, and leads to the programmes and to one's own orders. */
export function PreTakeBack() {
  const navigate = useNavigate()
  const {themeGrayBackgroundColor} = useTheme()
  return (
    <Screen menu title="Take back" color={themeGrayBackgroundColor}>
      <ScrollView contentContainerStyle={styles.page}>
        <TakeBackBanners />
        <View style={styles.buttons}>
          <VeskButton
            title="Find a Take Back Program"
            fill
            size="XLarge"
            rightElement={() => <ChevronRightIcon size={size.chevron} color={colors.white} />}
            onPress={() => navigate('TakeBackDetailsScreen')}
          />
          <View>
            <MenuRow title="Active Take Back" onPress={() => navigate('TakeBackFilterListScreen')} />
            <MenuRow
              title="Past Take Back"
              onPress={() => navigate('TakeBackFilterListScreen', {isPastSelected: true})}
            />
          </View>
        </View>
      </ScrollView>
    </Screen>
  )
}
