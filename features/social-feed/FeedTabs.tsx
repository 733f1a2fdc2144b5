import {StyleSheet} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {TabBar} from '@/ui/tabs/TabBar'
import {TabLabel} from '@/ui/tabs/TabLabel'
import {colors} from '@/ui/theme/colors'
import {size, space} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'

export type FeedTab = 'friends' | 'trending'

const routes = [
  {key: 'friends', title: 'Friends'},
  {key: 'trending', title: 'Trending'},
] as const
const styles = StyleSheet.create({bar: {marginHorizontal: space.page}})

type Props = {shown: FeedTab; onChange: (tab: FeedTab, title: string) => void}

/** The feed of those whom one follows, and that of all others. */
export function FeedTabs({shown, onChange}: Props) {
  const translate = useTranslate()
  const {themeMainFontColor, themeGrayBackgroundColor: backgroundColor} = useTheme()
  return (
    <TabBar
      routes={routes}
      index={routes.findIndex(({key}) => key === shown)}
      onPress={at => onChange(routes[at]!.key, routes[at]!.title)}
      renderLabel={({title}, isActive) => (
        <TabLabel title={translate(title)} fontSize={13} color={isActive ? colors.white : themeMainFontColor} />
      )}
      height={size.tabBar}
      pillColor={colors.accent}
      style={[styles.bar, {backgroundColor}]}
    />
  )
}
