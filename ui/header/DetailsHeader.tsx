import type {ReactNode} from 'react'
import {Platform, StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle} from 'react-native'

import {useAppSelector} from '@/store'
import {DismissKeyboard} from '../frame/DismissKeyboard'
import {useTranslate} from '../i18n/useTranslate'
import {BackIcon} from '../icons/BackIcon'
import {CartIcon} from '../icons/CartIcon'
import {MenuIcon} from '../icons/MenuIcon'
import {MessagesIcon} from '../icons/MessagesIcon'
import {SearchIcon} from '../icons/SearchIcon'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {size, space} from '../theme/themed'
import {Touchable} from '../Touchable'
import {HeaderOptions} from './HeaderOptions'
import {home, useHeaderActions} from './useHeaderActions'
import {VeskLogo} from './VeskLogo'

export type MainTab = 'discover' | 'other-wardrobes' | 'second-life' | null

export type DetailsHeaderProps = {
  /** The back arrow's action. */
  onClick?: () => void
  /** The menu stands where the back arrow would. */
  hideBackButton?: boolean
  /** The cart stands where the messages would. */
  showCartButton?: boolean
  /** Runs before the cart opens. */
  topBackAction?: () => void
  /** Runs before menu, search, home and the main screen's tabs leave the screen. */
  onCloseHandler?: () => void
  hideBottomSection?: boolean
  customStyles?: StyleProp<ViewStyle>
  /** For the main screen alone: selects a tab in place; null is home. */
  onMainTab?: (tab: MainTab) => void
}

const styles = StyleSheet.create({
  row: {height: 62, flexDirection: 'row', alignItems: 'center', paddingHorizontal: space.m},
  control: {minWidth: size.touch, height: 52, alignItems: 'center', justifyContent: 'center'},
  logo: {position: 'absolute', left: '50%', marginLeft: -40, top: Platform.OS === 'android' ? 5 : 0},
  right: {marginLeft: 'auto', flexDirection: 'row', alignItems: 'center'},
  label: {fontSize: 7, lineHeight: 10, textTransform: 'uppercase', color: colors.accent},
  dot: {position: 'absolute', top: -1, right: -3, borderRadius: 6},
})

type ControlProps = {label: string; onPress: () => void; children: ReactNode}

const Control = ({label, onPress, children}: ControlProps) => (
  <Touchable style={styles.control} aria-label={label} onPress={onPress}>
    {children}
  </Touchable>
)

const Dot = ({size: width, color}: {size: number; color: ColorValue}) => (
  <View style={[styles.dot, {width, height: width, backgroundColor: color}]} />
)

/** The top of most screens: the way back, and the ways to everywhere else. */
export function DetailsHeader(props: DetailsHeaderProps) {
  const {hideBackButton, showCartButton, hideBottomSection, customStyles} = props
  const translate = useTranslate()
  const actions = useHeaderActions(props)
  const inCart = useAppSelector(state => state.cartQuantity.qty)
  const hasNews = useAppSelector(
    ({auth: {user}}) => !!(user?.unread_price_alert || user?.unread_notifications || user?.unread_messages),
  )
  const name = translate(showCartButton ? 'Cart' : 'Messages')
  const news = showCartButton ? inCart : hasNews && translate('Unread')

  return (
    <DismissKeyboard>
      <View style={customStyles}>
        <View style={styles.row}>
          <View style={styles.logo}>
            <Touchable aria-label={translate('Home')} onPress={() => actions.main(home)}>
              <VeskLogo />
            </Touchable>
          </View>
          {hideBackButton ? (
            <Control label={translate('Menu')} onPress={actions.menu}>
              <MenuIcon size={30} color={colors.accent} />
            </Control>
          ) : (
            <Control label={translate('Back')} onPress={actions.back}>
              <BackIcon size={30} color={colors.accent} />
            </Control>
          )}
          <View style={styles.right}>
            <Control label={translate('Search')} onPress={actions.search}>
              <SearchIcon size={27} color={colors.accent} />
            </Control>
            <Control
              label={news ? `${name}, ${news}` : name}
              onPress={showCartButton ? actions.cart : actions.onMessageHandler}
            >
              <View>
                {showCartButton ? (
                  <CartIcon size={27} color={colors.accent} />
                ) : (
                  <MessagesIcon size={27} color={colors.accent} />
                )}
                {!!news && (
                  <Dot size={showCartButton ? 11 : 12} color={showCartButton ? colors.orange : colors.messages} />
                )}
              </View>
              <Text font="ClashDisplayVariableSemibold" style={styles.label}>
                {name}
              </Text>
            </Control>
          </View>
        </View>
        {!hideBottomSection && <HeaderOptions onPress={actions.main} />}
      </View>
    </DismissKeyboard>
  )
}
