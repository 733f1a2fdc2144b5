import {StyleSheet, View} from 'react-native'

import type {WishlistCollection} from '@/api/records/wishlists'
import {SwitchRow} from '@/ui/forms/SwitchRow'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

type Props = {
  wishlist: WishlistCollection
  /** The viewer has a chat there. */
  hasChat: boolean
  onMute: (kind: 'access' | 'chat') => void
}

const styles = StyleSheet.create({
  page: {paddingHorizontal: space.page, paddingTop: space.m, paddingBottom: space.xl, gap: space.m},
  title: {textAlign: 'center'},
  row: {justifyContent: 'space-between'},
})

/** Of what in a wishlist the viewer wants to hear. */
export function Notifications({wishlist, hasChat, onMute}: Props) {
  const translate = useTranslate()
  return (
    <View style={styles.page}>
      <Text type="heading" style={styles.title}>
        {translate('Notifications')}
      </Text>
      <SwitchRow label="Wishlist" value={!wishlist.access?.muted} style={styles.row} onPress={() => onMute('access')} />
      {hasChat && (
        <SwitchRow label="Chat" value={!wishlist.chat?.muted} style={styles.row} onPress={() => onMute('chat')} />
      )}
    </View>
  )
}
