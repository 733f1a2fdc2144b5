import {Image} from 'expo-image'
import {Pressable, View} from 'react-native'

import {useAppSelector} from '@/store'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {ChevronRightIcon} from '@/ui/icons/ChevronRightIcon'
import {imageConstants} from '@/ui/images/imageConstants'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {space, themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52},
  pressed: {opacity: 0.6},
  profile: {paddingVertical: space.l},
  avatar: {width: 55, height: 55, borderRadius: 10, backgroundColor: theme.isDark ? '#3B3B3B' : '#EFEFEF'},
  names: {flex: 1, gap: space.s},
  name: {fontSize: 14, lineHeight: 19, color: theme.themeMainFontColor},
  edit: {fontSize: 12, lineHeight: 16, color: '#B38AD1'},
  line: {height: 2, backgroundColor: theme.isDark ? '#3B3B3B' : '#e3e2df'},
  text: {flex: 1, fontSize: 12, lineHeight: 17, color: theme.themeMainFontColor},
  caption: {gap: space.s, paddingTop: space.l, paddingBottom: 12},
  about: {fontSize: 12, lineHeight: 17, color: theme.themeMainFontColor},
}))

/** What stands above the items: the ways to the profile and to new items, then what to do here. */
export function ManageLinks({isRemoving, onRemove}: {isRemoving: boolean; onRemove: () => void}) {
  const styles = useStyles()
  const translate = useTranslate()
  const navigate = useNavigate()
  const user = useAppSelector(({auth}) => auth.user)
  if (isRemoving) return null

  const link = (text: string, onPress: () => void) => (
    <Pressable
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
      accessibilityRole="button"
      onPress={onPress}
    >
      <Text font="ClashDisplayVariableMedium" style={styles.text}>
        {translate(text)}
      </Text>
      <ChevronRightIcon size={18} />
    </Pressable>
  )
  return (
    <View>
      <Pressable
        style={({pressed}) => [styles.row, styles.profile, pressed && styles.pressed]}
        accessibilityRole="button"
        onPress={() => navigate('EditProfileInfoScreen')}
      >
        <Image style={styles.avatar} source={user?.avatar || imageConstants.userPlaceholder} alt="" />
        <View style={styles.names}>
          <Text font="ClashDisplayVariableSemibold" style={styles.name} numberOfLines={1}>
            {`@${user?.username ?? ''}`}
          </Text>
          <Text font="ClashDisplayVariableMedium" style={styles.edit}>
            {translate('Edit Your Profile')}
          </Text>
        </View>
        <ChevronRightIcon size={18} />
      </Pressable>
      {link('Add To Wardrobe', () => navigate('PreAddNewProductScreen'))}
      <View style={styles.line} />
      {link('Remove From Wardrobe', onRemove)}
      <View style={styles.caption}>
        <Text font="ClashDisplayVariableSemibold" style={styles.name}>
          {translate('Care')}
        </Text>
        <Text font="BodyNormal" style={styles.about}>
          {translate('Step 1: Select an Item')}
        </Text>
      </View>
    </View>
  )
}
