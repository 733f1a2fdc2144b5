import type {ReactElement, ReactNode} from 'react'
import {View, type ColorValue, type DimensionValue, type StyleProp, type ViewStyle} from 'react-native'

import {Pages} from './Pages'
import {TabBar, type TabBarProps, type TabRoute} from './TabBar'

export type TabViewProps<Route extends TabRoute = TabRoute> = {
  routes: readonly Route[]
  index: number
  setIndex: (index: number) => void
  tabChange?: (index: number) => void
  renderScene?: (route: Route) => ReactNode
  renderLabel?: (route: Route, isActive: boolean) => ReactNode
  hideTabs?: boolean
  swipeEnabled?: boolean
  theme?: string
  tabInactiveColor?: ColorValue
  tabBarCustomStyles?: StyleProp<ViewStyle>
  contentFullWidth?: boolean
  tabViewStyle?: StyleProp<ViewStyle>
}

type Props<Route extends TabRoute> = TabViewProps<Route> & {
  renderLabel: (route: Route, isActive: boolean) => ReactNode
  bar: Pick<TabBarProps, 'height' | 'pillColor' | 'pillStyle' | 'autoWidth'>
  /** What stays free on both sides of the bar. */
  margin: DimensionValue
  /** Draws something around the bar. */
  frame?: (bar: ReactElement) => ReactElement
  lazy?: boolean
  animated?: boolean
}

/** What `CustomTabView` and the older one have in common: pages under a rounded tab bar. */
export function TabView<Route extends TabRoute>({routes, index, theme, renderLabel, frame, ...props}: Props<Route>) {
  const open = (next: number) => {
    props.setIndex(next)
    props.tabChange?.(next)
  }
  const bar = (
    <TabBar
      {...props.bar}
      routes={routes}
      index={index}
      onPress={open}
      renderLabel={(route, isActive) => renderLabel(route as Route, isActive)}
      style={[
        {marginHorizontal: props.margin},
        props.tabBarCustomStyles,
        theme === 'grey' && {backgroundColor: '#dedede'},
        !!props.tabInactiveColor && {backgroundColor: props.tabInactiveColor},
      ]}
    />
  )
  return (
    <View style={[{flexGrow: 1, flexShrink: 1, maxWidth: '100%'}, props.tabViewStyle]}>
      {!props.hideTabs && (frame ? frame(bar) : bar)}
      <Pages
        count={routes.length}
        index={index}
        onSwipe={open}
        renderPage={at => props.renderScene?.(routes[at]!)}
        swipeEnabled={props.swipeEnabled}
        lazy={props.lazy}
        animated={props.animated}
      />
    </View>
  )
}
