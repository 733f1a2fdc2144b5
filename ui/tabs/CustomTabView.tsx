import type {ReactNode} from 'react'
import {View, type ColorValue, type StyleProp, type ViewStyle} from 'react-native'

import type {Translated} from '../i18n/translate'
import {colors} from '../theme/colors'
import {size} from '../theme/themed'
import {useTheme} from '../theme/useTheme'
import {Badge, useBadgesShown} from './Badge'
import {Pages} from './Pages'
import {TabBar, type TabRoute} from './TabBar'
import {TabLabel} from './TabLabel'
import {tabBarMargin} from './tabBarGeometry'

export type TabViewProps<Route extends TabRoute = TabRoute> = {
  routes: readonly Route[]
  index: number
  setIndex: (index: number) => void
  tabChange?: (index: number) => void
  renderScene?: (route: Route) => ReactNode
  renderLabel?: (route: Route, isActive: boolean) => ReactNode
  hideTabs?: boolean
  swipeEnabled?: boolean
  /** Builds a page when it is first shown, not with the others. */
  lazy?: boolean
  theme?: string
  tabActiveColor?: ColorValue
  tabInactiveColor?: ColorValue
  tabBarCustomStyles?: StyleProp<ViewStyle>
  /** Each tab is as wide as its label instead of an equal share. */
  tabStyleAutoWidth?: boolean
  contentFullWidth?: boolean
  tabViewStyle?: StyleProp<ViewStyle>
}

/** Pages under a rounded tab bar, all of them built at once unless `lazy`. */
export function CustomTabView<Route extends TabRoute & {title: Translated}>(props: TabViewProps<Route>) {
  const {routes, index, setIndex, tabChange, renderScene, renderLabel, theme, tabInactiveColor} = props
  const {themeMainFontColor, themeGrayBackgroundColor} = useTheme()
  const hasBadges = useBadgesShown()
  // The grey bar is as light in every theme.
  const labelColor = theme === 'grey' ? '#000' : themeMainFontColor

  const open = (next: number) => {
    setIndex(next)
    tabChange?.(next)
  }
  const renderDefaultLabel = ({title, unread}: Route, isActive: boolean) => (
    <TabLabel
      title={title}
      fontSize={routes.length >= 3 ? 12 : 13}
      color={isActive ? colors.white : labelColor}
      badge={!!unread && hasBadges && <Badge count={unread} color={colors.orange} fontSize={unread > 99 ? 7 : 9} />}
    />
  )

  return (
    <View style={[{flexGrow: 1, flexShrink: 1, maxWidth: '100%'}, props.tabViewStyle]}>
      {!props.hideTabs && (
        <TabBar
          routes={routes}
          index={index}
          onPress={open}
          renderLabel={(route, isActive) => (renderLabel ?? renderDefaultLabel)(route as Route, isActive)}
          height={size.tabBar}
          pillColor={props.tabActiveColor ?? (theme === 'grey' ? '#5A5A5A' : colors.accent)}
          autoWidth={props.tabStyleAutoWidth}
          style={[
            {
              backgroundColor: themeGrayBackgroundColor,
              marginHorizontal: tabBarMargin(routes.length, props.contentFullWidth),
            },
            props.tabBarCustomStyles,
            theme === 'grey' && {backgroundColor: '#dedede'},
            !!tabInactiveColor && {backgroundColor: tabInactiveColor},
          ]}
        />
      )}
      <Pages
        count={routes.length}
        index={index}
        onSwipe={open}
        renderPage={at => renderScene?.(routes[at]!)}
        swipeEnabled={props.swipeEnabled}
        lazy={props.lazy}
      />
    </View>
  )
}
