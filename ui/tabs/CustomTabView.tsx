import type {ColorValue} from 'react-native'

import type {Translated} from '../i18n/translate'
import {colors} from '../theme/colors'
import {useTheme} from '../theme/useTheme'
import {Badge, useBadgesShown} from './Badge'
import type {TabRoute} from './TabBar'
import {TabLabel} from './TabLabel'
import {TabView, type TabViewProps} from './TabView'
import {tabBarMargin} from './tabBarGeometry'

type Props<Route extends TabRoute> = TabViewProps<Route> & {
  /** Builds a page when it is first shown, not with the others. */
  lazy?: boolean
  tabActiveColor?: ColorValue
  /** Each tab is as wide as its label instead of an equal share. */
  tabStyleAutoWidth?: boolean
}

/** Pages under a rounded tab bar, all of them built at once unless `lazy`. */
export function CustomTabView<Route extends TabRoute & {title: Translated}>(props: Props<Route>) {
  const {routes, theme, tabActiveColor, tabStyleAutoWidth} = props
  const {themeMainFontColor} = useTheme()
  const hasBadges = useBadgesShown()
  // The grey bar is as light in every theme.
  const labelColor = theme === 'grey' ? colors.black : themeMainFontColor

  const renderDefaultLabel = ({title, unread}: Route, isActive: boolean) => (
    <TabLabel
      title={title}
      fontSize={routes.length >= 3 ? 12 : 13}
      color={isActive ? colors.white : labelColor}
      badge={!!unread && hasBadges && <Badge count={unread} color={colors.orange} fontSize={unread > 99 ? 7 : 9} />}
    />
  )
  return (
    <TabView
      {...props}
      renderLabel={props.renderLabel ?? renderDefaultLabel}
      bar={{pillColor: tabActiveColor ?? (theme === 'grey' ? '#5A5A5A' : undefined), autoWidth: tabStyleAutoWidth}}
      margin={tabBarMargin(routes.length, props.contentFullWidth)}
    />
  )
}
