import {StyleSheet, View} from 'react-native'

import {useLog} from '@/lib/useLog'
import {useNavigate} from '@/ui/navigate'
import {space} from '@/ui/theme/themed'
import {Search} from './Search'
import {useSearchPause} from './useSearchPause'

const styles = StyleSheet.create({bar: {marginHorizontal: space.page}})

/** The dashboard's search bar: what is typed here is looked for in Browse. */
export function NewHomeShoppingSearch() {
  const navigate = useNavigate()
  const log = useLog()
  const search = useSearchPause(searchPhrase => {
    log('view_search_results', {place: 'Home', search_term: searchPhrase})
    navigate('MainScreen', {tab: 'new', searchPhrase})
  })
  return (
    <View style={styles.bar}>
      <Search outerSearchPhrase={null} onChange={search} onClear={() => search('')} />
    </View>
  )
}
