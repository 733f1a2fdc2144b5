import {render, screen} from '@testing-library/react-native'

import {store} from '@/store'
import {setActiveHeaderOption, type HeaderOption} from '@/store/activeHeaderOption'
import {withStore} from '@/testing/withStore'
import type {RouteName} from '@/ui/screen'
import {Footer} from './Footer'

const nothing = () => {}
const actions = {
  homeIconFooterRedirect: nothing,
  priceAlertIconFooterRedirect: nothing,
  addIconFooterRedirect: nothing,
  wishlistIconFooterRedirect: nothing,
  profileIconFooterRedirect: nothing,
}

const cases: [RouteName, HeaderOption, string[]][] = [
  ['MainScreen', '', ['Home']],
  ['MainScreen', 'Discover', []],
  ['MainScreen', 'Profile', []],
  ['ProfileScreen', '', []],
  ['ProfileScreen', 'Price Alert', ['Price Alert']],
  ['ProfileScreen', 'Wishlist', ['Wishlist']],
  ['ProfileScreen', 'Profile', ['Profile']],
  ['SettingsScreen', 'Profile', []],
  ['SettingsScreen', '', []],
]

test.each(cases)('on %s with the option "%s" it marks %j', (routeName, option, marked) => {
  store.dispatch(setActiveHeaderOption(option))
  render(<Footer routeName={routeName} {...actions} />, {wrapper: withStore(store)})
  const names = screen.queryAllByRole('button', {selected: true}).map(button => button.props['accessibilityLabel'])
  expect(names).toEqual(marked)
})
