import {useLog} from '@/lib/useLog'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {SearchIcon} from '@/ui/icons/SearchIcon'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {radius, size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const useStyles = themed(theme => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    height: size.touch,
    marginHorizontal: space.page,
    paddingHorizontal: space.l,
    borderRadius: radius.pill,
    borderWidth: 1,
    borderColor: theme.borderBottomColor,
    backgroundColor: theme.homeGrayBackground,
  },
}))

/** The dashboard's way to the search for members. */
export function NewHomeSearchNew() {
  const styles = useStyles()
  const translate = useTranslate()
  const navigate = useNavigate()
  const log = useLog()
  const open = () => {
    log('search_tap', {place: 'Home'})
    navigate('SearchPortalScreen')
  }
  return (
    <Touchable style={styles.pill} onPress={open}>
      <SearchIcon size={20} />
      <Text type="body">{translate('Search users')}</Text>
    </Touchable>
  )
}
