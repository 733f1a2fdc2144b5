import {StyleSheet, View} from 'react-native'

import {useAppSelector} from '@/store'
import {MenuRow} from '@/ui/forms/MenuRow'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Avatar} from '@/ui/images/Avatar'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  above: {height: space.m},
  caption: {gap: space.s, paddingTop: space.l, paddingBottom: 12},
})

/** What stands above the items: the ways to the profile and to new items, then what to do here. */
export function ManageLinks({isRemoving, onRemove}: {isRemoving: boolean; onRemove: () => void}) {
  const translate = useTranslate()
  const navigate = useNavigate()
  const user = useAppSelector(({auth}) => auth.user)
  if (isRemoving) return <View style={styles.above} />

  return (
    <View>
      <MenuRow
        name={`@${user?.username ?? ''}`}
        about="Edit Your Profile"
        icon={<Avatar url={user?.avatar} place="row" />}
        onPress={() => navigate('EditProfileInfoScreen')}
      />
      <MenuRow title="Add To Wardrobe" onPress={() => navigate('PreAddNewProductScreen')} />
      <MenuRow title="Remove From Wardrobe" onPress={onRemove} />
      <View style={styles.caption}>
        <Text type="name">{translate('Care')}</Text>
        <Text type="note">{translate('Step 1: Select an Item')}</Text>
      </View>
    </View>
  )
}
