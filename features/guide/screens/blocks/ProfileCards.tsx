import {StyleSheet, View} from 'react-native'

import {useAppSelector} from '@/store'
import {VeskLogo} from '@/ui/header/VeskLogo'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import type {GuideBlockProps} from '../guide'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: space.gap, paddingHorizontal: space.page},
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    padding: space.l,
    borderRadius: radius.sheet,
    // These cards are light in every theme.
    backgroundColor: '#EDEDED',
  },
  left: {flex: 1.2},
  center: {textAlign: 'center'},
  avatar: {width: 85, height: 85, borderRadius: 42.5, backgroundColor: colors.white},
  button: {
    alignSelf: 'stretch',
    minHeight: size.touch,
    justifyContent: 'center',
    borderRadius: radius.sheet,
    backgroundColor: '#D2D2D1',
  },
})

/** The ways to the own wardrobe, the own profile and the settings; guests come to the sign-up. */
export function ProfileCards({block}: GuideBlockProps) {
  const translate = useTranslate()
  const navigate = useNavigate()
  const {isLoggedIn, user} = useAppSelector(state => state.auth)
  const openProfile = () => (isLoggedIn ? navigate('WardrobeScreen') : navigate('RegisterScreen'))
  const openSettings = () => (isLoggedIn ? navigate('SettingsScreen') : navigate('RegisterScreen'))
  const avatar = isLoggedIn ? user?.avatar : block.meta_data?.newGuideLoggedOutAvatar

  const button = (title: string, onPress: () => void) => (
    <Touchable style={styles.button} onPress={onPress}>
      <Text type="smallName" tone="ink" style={styles.center}>
        {translate(title)}
      </Text>
    </Touchable>
  )
  return (
    <View style={styles.row}>
      <Touchable style={[styles.card, styles.left]} onPress={openProfile}>
        <VeskLogo />
        <Text type="heading" tone="ink" style={styles.center}>
          {translate('My Wardrobe')}
        </Text>
        <Text type="note" tone="ink" style={styles.center}>
          {translate('Everything you own in one place')}
        </Text>
      </Touchable>
      <View style={styles.card}>
        <Text type="heading" tone="ink">
          {translate('My Profile')}
        </Text>
        <Touchable aria-label={translate('My Profile')} onPress={openProfile}>
          <Image source={avatar || imageConstants.noPicture} style={styles.avatar} priority="high" alt="" />
        </Touchable>
        {button('View My Profile', openProfile)}
        {button('Settings', openSettings)}
      </View>
    </View>
  )
}
