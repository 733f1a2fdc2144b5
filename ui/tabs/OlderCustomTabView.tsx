import {View, type ColorValue, type StyleProp, type ViewStyle} from 'react-native'

import {DismissKeyboard} from '../frame/DismissKeyboard'
import {useTranslate} from '../i18n/useTranslate'
import {colors} from '../theme/colors'
import {size} from '../theme/themed'
import {useTheme} from '../theme/useTheme'
import {Badge, useBadgesShown} from './Badge'
import type {TabRoute} from './TabBar'
import {TabLabel} from './TabLabel'
import {TabView, type TabViewProps} from './TabView'
import {olderTabBarMargin} from './tabBarGeometry'

type Props<Route extends TabRoute> = TabViewProps<Route> & {
  labelActiveColor?: ColorValue
  labelInactiveColor?: ColorValue
  tabBarContainerCustomStyles?: StyleProp<ViewStyle>
  indicatorCustomStyles?: StyleProp<ViewStyle>
  /** Tabs change without sliding. */
  animationDisabled?: boolean
}

/** The tab view of the option menus: its titles are translated here, and a page is built when first shown. */
export function OlderCustomTabView<Route extends TabRoute>(props: Props<Route>) {
  const {routes, theme, labelActiveColor} = props
  const translate = useTranslate()
  const {themeMainFontColor} = useTheme()
  const hasBadges = useBadgesShown()

  const renderDefaultLabel = ({title, unread}: TabRoute, isActive: boolean) => {
    // The grey bar is as light in every theme.
    const usual = theme === 'grey' ? (isActive ? colors.white : colors.black) : themeMainFontColor
    const color = (isActive && labelActiveColor) || props.labelInactiveColor || usual
    return (
      <TabLabel
        title={translate(title)}
        fontSize={11}
        color={color}
        badge={!!unread && hasBadges && <Badge count={unread} color="#ff6961" fontSize={9} isBold />}
      />
    )
  }
  return (
    <TabView
      {...props}
      renderLabel={props.renderLabel ?? renderDefaultLabel}
      bar={{height: size.smallTabBar, pillStyle: props.indicatorCustomStyles}}
      margin={olderTabBarMargin(routes.length, props.contentFullWidth)}
      frame={bar => (
        <DismissKeyboard>
          <View style={props.tabBarContainerCustomStyles}>{bar}</View>
        </DismissKeyboard>
      )}
      lazy
      animated={!props.animationDisabled}
    />
  )
}
