import {View, type ColorValue, type StyleProp, type ViewStyle} from 'react-native'

import {DismissKeyboard} from '../frame/DismissKeyboard'
import {useTranslate} from '../i18n/useTranslate'
import {colors} from '../theme/colors'
import {size} from '../theme/themed'
import {useTheme} from '../theme/useTheme'
import {Badge, useBadgesShown} from './Badge'
import type {TabViewProps} from './CustomTabView'
import {Pages} from './Pages'
import {TabBar, type TabRoute} from './TabBar'
import {TabLabel} from './TabLabel'
import {olderTabBarMargin} from './tabBarGeometry'

type Props<Route extends TabRoute> = Omit<TabViewProps<Route>, 'tabActiveColor' | 'tabStyleAutoWidth' | 'lazy'> & {
  labelActiveColor?: ColorValue
  labelInactiveColor?: ColorValue
  tabBarContainerCustomStyles?: StyleProp<ViewStyle>
  indicatorCustomStyles?: StyleProp<ViewStyle>
  /** Tabs change without sliding. */
  animationDisabled?: boolean
}

/** The tab view of the option menus: its titles are translated here, and a page is built when first shown. */
export function OlderCustomTabView<Route extends TabRoute>(props: Props<Route>) {
  const {routes, index, setIndex, tabChange, renderScene, renderLabel, theme, labelActiveColor} = props
  const translate = useTranslate()
  const {themeMainFontColor, themeGrayBackgroundColor} = useTheme()
  const hasBadges = useBadgesShown()

  const open = (next: number) => {
    setIndex(next)
    tabChange?.(next)
  }
  const renderDefaultLabel = ({title, unread}: TabRoute, isActive: boolean) => {
    // The grey bar is as light in every theme.
    const usual = theme === 'grey' ? (isActive ? colors.white : '#000') : themeMainFontColor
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
    <View style={[{flexGrow: 1, flexShrink: 1, maxWidth: '100%'}, props.tabViewStyle]}>
      {!props.hideTabs && (
        <DismissKeyboard>
          <View style={props.tabBarContainerCustomStyles}>
            <TabBar
              routes={routes}
              index={index}
              onPress={open}
              renderLabel={(route, isActive) => (renderLabel ?? renderDefaultLabel)(route as Route, isActive)}
              height={size.smallTabBar}
              pillColor={colors.accent}
              pillStyle={props.indicatorCustomStyles}
              style={[
                {
                  backgroundColor: themeGrayBackgroundColor,
                  marginHorizontal: olderTabBarMargin(routes.length, props.contentFullWidth),
                },
                props.tabBarCustomStyles,
                theme === 'grey' && {backgroundColor: '#dedede'},
                !!props.tabInactiveColor && {backgroundColor: props.tabInactiveColor},
              ]}
            />
          </View>
        </DismissKeyboard>
      )}
      <Pages
        count={routes.length}
        index={index}
        onSwipe={open}
        renderPage={at => renderScene?.(routes[at]!)}
        swipeEnabled={props.swipeEnabled}
        animated={!props.animationDisabled}
        lazy
      />
    </View>
  )
}
