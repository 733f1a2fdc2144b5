import {useContext} from 'react'
import {FlatList, View} from 'react-native'

import {ScrollParts} from './ScrollParts'
import {useRows, type Keyed, type RowsProps} from './useRows'

/**
 * Draws `PagedList` inside a page or a sheet. The first screens use it directly: `PagedList` would bring the code of
 * its grids into the script that loads first.
 */
export function PagedRows<T>({renderItem, ...props}: RowsProps<T> & Keyed<T>) {
  const List = useContext(ScrollParts)?.FlatList ?? FlatList
  const {numColumns = 1} = props
  return (
    <List
      key={numColumns}
      {...useRows<T>(props)}
      renderItem={row => <View style={{width: `${100 / numColumns}%`}}>{renderItem(row)}</View>}
    />
  )
}
