import {useRef} from 'react'
import {FlatList, StyleSheet, View} from 'react-native'

import type {Contact} from '@/api/records/device'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {ContactRow, contactHeight} from './ContactRow'
import {sectionsOf} from './contacts'

type Props = {contacts: readonly Contact[]; onInvite: (contact: Contact) => void}

const titleHeight = 40

const styles = StyleSheet.create({
  title: {height: titleHeight, justifyContent: 'center', paddingHorizontal: space.page},
  index: {position: 'absolute', right: 0, top: 0, bottom: 0, justifyContent: 'center'},
  letter: {width: 24, height: 20, alignItems: 'center', justifyContent: 'center'},
})

/** Where each row stands, so that the list can go to one that isn't drawn yet. */
const placesOf = (rows: readonly (string | Contact)[]) => {
  let offset = 0
  return rows.map((row, index) => {
    const length = typeof row === 'string' ? titleHeight : contactHeight
    const place = {length, offset, index}
    offset += length
    return place
  })
}

/** The address book as iPhones show it: under letters, to which the column at the side leads. */
export function ContactSections({contacts, onInvite}: Props) {
  const list = useRef<FlatList>(null)
  const sections = sectionsOf(contacts)
  const rows = sections.flatMap(({letter, contacts: found}) => [letter, ...found])
  const places = placesOf(rows)
  return (
    <View style={{flex: 1}}>
      <FlatList
        ref={list}
        data={rows}
        keyExtractor={row => (typeof row === 'string' ? row : row.recordID)}
        getItemLayout={(_, index) => places[index]!}
        renderItem={({item}) =>
          typeof item === 'string' ? (
            <View style={styles.title}>
              <Text type="row" tone="secondary">
                {item}
              </Text>
            </View>
          ) : (
            <ContactRow contact={item} onInvite={onInvite} />
          )
        }
      />
      <View style={styles.index}>
        {sections.map(({letter}) => (
          <Touchable
            key={letter}
            style={styles.letter}
            onPress={() => list.current?.scrollToIndex({index: rows.indexOf(letter), animated: false})}
          >
            <Text type="caption">{letter}</Text>
          </Touchable>
        ))}
      </View>
    </View>
  )
}
