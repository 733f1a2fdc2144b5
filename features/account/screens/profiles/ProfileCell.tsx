import {StyleSheet, View} from 'react-native'

import type {AccountProfile} from '@/api/records/profiles'
import {shortened} from '@/lib/shortened'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {LockIcon} from '@/ui/icons/LockIcon'
import {Avatar} from '@/ui/images/Avatar'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({
  cell: {width: 76, alignItems: 'center', gap: space.s},
  picture: {width: 55, height: 55, borderRadius: 28},
  faded: {opacity: 0.5},
  // Keeps the names in line.
  lock: {height: 18, justifyContent: 'center'},
})

/** One profile of the account. The one that is signed in stands out; the lock marks the one that signs in first. */
export function ProfileCell({profile, onPress}: {profile: AccountProfile; onPress: () => void}) {
  const translate = useTranslate()
  const {name, avatar, active, default: isDefault} = profile
  const fade = !active && styles.faded
  const label = [name, active && translate('Active'), isDefault && translate('Default')].filter(Boolean).join(', ')
  return (
    <Touchable style={styles.cell} aria-label={label} onPress={onPress}>
      <Avatar url={avatar} place="row" style={[styles.picture, fade]} />
      <Text type="name" numberOfLines={1}>
        {shortened(name, 8)}
      </Text>
      <View style={[styles.lock, fade]}>{isDefault && <LockIcon size={13} />}</View>
    </Touchable>
  )
}
