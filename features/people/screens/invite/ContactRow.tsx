import {StyleSheet, View} from 'react-native'

import type {Contact} from '@/api/records/device'
import {Button} from '@/ui/forms/Button'
import {Avatar} from '@/ui/images/Avatar'
import {Text} from '@/ui/Text'
import {letterScale, space} from '@/ui/theme/themed'
import {nameOf, numberOf} from './contacts'

export const contactHeight = 66 * letterScale

const styles = StyleSheet.create({
  row: {height: contactHeight, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: space.page},
  words: {flex: 1},
})

/** Somebody from the address book. */
export function ContactRow({contact, onInvite}: {contact: Contact; onInvite: (contact: Contact) => void}) {
  return (
    <View style={styles.row}>
      <Avatar url={contact.thumbnailPath} place="row" />
      <View style={styles.words}>
        <Text type="name" numberOfLines={1}>
          {nameOf(contact)}
        </Text>
        <Text type="note" tone="secondary">
          {numberOf(contact)}
        </Text>
      </View>
      <Button kind="small" title="Invite" onPress={() => onInvite(contact)} />
    </View>
  )
}
