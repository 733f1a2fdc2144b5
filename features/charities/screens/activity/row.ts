import {StyleSheet} from 'react-native'

import {space} from '@/ui/theme/themed'

/** A row of what was given: pictures, and texts beside them. */
export const row = StyleSheet.create({
  all: {flexDirection: 'row', gap: 12},
  texts: {flex: 1, gap: space.s},
  price: {alignSelf: 'flex-end', marginTop: 'auto'},
})
