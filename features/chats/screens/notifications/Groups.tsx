import {ScrollView, StyleSheet, View} from 'react-native'

import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {Chip} from '@/ui/forms/Chip'
import {Loaded} from '@/ui/lists/Loaded'
import {Shimmer} from '@/ui/lists/Shimmer'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  groups: {flexGrow: 0, minHeight: 44, marginLeft: space.page},
  chips: {alignItems: 'center', gap: space.m, paddingRight: space.page},
})
const all = {id: 'all', name: 'All'}

/** What notifications can be about. */
export function Groups({chosen, onChoose}: {chosen: Id; onChoose: (id: Id) => void}) {
  const groups = useRecord(api.activitiesGroups, {version: '3.5'})
  return (
    <View style={styles.groups}>
      <Loaded record={groups} skeleton={<Shimmer height={35} radius={10} />} isPart>
        {known => (
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
            {[all, ...known].map(({id, name}) => (
              <Chip key={id} title={name} isChosen={id === chosen} onPress={() => onChoose(id)} />
            ))}
          </ScrollView>
        )}
      </Loaded>
    </View>
  )
}
