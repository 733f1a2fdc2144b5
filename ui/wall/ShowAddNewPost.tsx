import {Pressable, type StyleProp, type ViewStyle} from 'react-native'

import {useAppSelector} from '@/store'
import {useTranslate} from '../i18n/useTranslate'
import {GalleryIcon} from '../icons/GalleryIcon'
import {useNavigate} from '../navigate'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {radius, space, themed} from '../theme/themed'

const useStyles = themed(theme => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 30,
    marginHorizontal: 15,
    marginVertical: space.m,
    paddingHorizontal: space.l,
    borderRadius: radius.pill,
    backgroundColor: theme.isDark ? '#e3e2df' : '#dfddd6',
  },
  pressed: {opacity: 0.7},
  text: {fontSize: 12, lineHeight: 16, color: theme.isDark ? '#3B3B3B' : '#707070'},
}))

/** Invites a member to write a post. */
export function ShowAddNewPost({customStyles}: {customStyles?: StyleProp<ViewStyle>}) {
  const styles = useStyles()
  const translate = useTranslate()
  const navigate = useNavigate()
  const isLoggedIn = useAppSelector(state => state.auth.isLoggedIn)
  if (!isLoggedIn) return null
  return (
    <Pressable
      style={({pressed}) => [styles.pill, pressed && styles.pressed, customStyles]}
      hitSlop={7}
      accessibilityRole="button"
      onPress={() => navigate('AddNewPostScreen')}
    >
      <Text font="BodyNormal" style={styles.text}>
        {translate('Create a Post')}
      </Text>
      <GalleryIcon size={16} color={colors.accent} />
    </Pressable>
  )
}
