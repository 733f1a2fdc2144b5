import {StyleSheet, View} from 'react-native'

import type {UserRow as User} from '@/api/records/people'
import {IconButton} from '@/ui/forms/IconButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {Text} from '@/ui/Text'
import {UserRow} from './UserRow'

type Props = {
  user: User
  onPress: () => void
  /** Takes the member out of the list. */
  onRemove?: () => void
}

const styles = StyleSheet.create({
  count: {alignItems: 'center'},
  remove: {marginLeft: -12, marginRight: -10},
})

/** A found member, with the size of the wardrobe. */
export function MemberRow({user, onPress, onRemove}: Props) {
  const translate = useTranslate()
  return (
    <UserRow user={user} onPress={onPress}>
      <View style={styles.count}>
        <Text type="note">{user.wardrobe ?? 0}</Text>
        <Text type="smallTag">{translate('Wardrobe')}</Text>
      </View>
      {onRemove && (
        <IconButton label="Remove" of={user.username} style={styles.remove} onPress={onRemove}>
          <CloseIcon size={20} />
        </IconButton>
      )}
    </UserRow>
  )
}
