import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import type {OrderItem} from '@/api/records/orders'
import type {Id} from '@/api/route'
import {PagedList} from '@/ui/lists/PagedList'
import type {ShownList} from '@/ui/lists/shownList'
import {usePaced} from '@/ui/lists/usePaced'
import {useNavigate} from '@/ui/navigate'
import {space} from '@/ui/theme/themed'
import {ProductOnList} from '../ProductOnList'
import {rowPrice} from '../rules'

type Sold = Pick<OrderItem, 'price' | 'items_price' | 'sub_total' | 'currency'> & {id: Id}
type Props<T> = {
  list: ShownList<T>
  /** The item that stands for an entry. */
  itemOf: (entry: T) => Pick<OrderItem, 'id' | 'name' | 'img' | 'image'> | undefined
  empty: string
  renderButton?: (entry: T) => ReactNode
}

const styles = StyleSheet.create({rows: {padding: space.page}})

/** What was or will be sold or swapped, one item a row. */
export function ProductRows<T extends Sold>({list, itemOf, empty, renderButton}: Props<T>) {
  const navigate = useNavigate()
  return (
    <PagedList<T>
      list={usePaced(list)}
      keyExtractor={({id}) => String(id)}
      empty={empty}
      gap={space.l}
      contentContainerStyle={styles.rows}
      renderItem={({item: entry}) => {
        const item = itemOf(entry)
        return (
          <ProductOnList
            productId={item?.id ?? entry.id}
            img={item?.img || item?.image}
            name={item?.name}
            price={rowPrice(entry)}
            currency={entry.currency}
            buttonElement={renderButton?.(entry)}
            handleProductRedirect={item && (productId => navigate('ProductDetailsScreen', {productId}))}
          />
        )
      }}
    />
  )
}
