import type {ReactElement} from 'react'
import {StyleSheet} from 'react-native'

import type {ActionOrder} from '@/api/records/donations'
import {OrderSkeleton} from '@/features/orders/OrderSkeleton'
import {padlockDrawing} from '@/ui/icons/drawings'
import {EmptyListPlaceholder} from '@/ui/lists/EmptyListPlaceholder'
import {PagedList} from '@/ui/lists/PagedList'
import type {ShownList} from '@/ui/lists/shownList'
import {useNavigate} from '@/ui/navigate'
import {space} from '@/ui/theme/themed'
import {kinds, type Kind} from './kinds/kinds'

const styles = StyleSheet.create({
  rows: {paddingHorizontal: space.page, paddingVertical: space.m},
})

type Props = {kind: Kind; list: ShownList<ActionOrder>; renderItem: (row: {item: ActionOrder}) => ReactElement}

/** Cards of orders, in all states of their list. */
export function OrderCards({kind, list, renderItem}: Props) {
  const navigate = useNavigate()
  const {start} = kinds[kind].lists
  return (
    <PagedList
      list={list}
      renderItem={renderItem}
      empty={
        <EmptyListPlaceholder
          icon={padlockDrawing}
          title="No orders yet"
          btnText={start.title}
          onClick={() => start.open(navigate)}
        />
      }
      skeleton={<OrderSkeleton />}
      nextSkeleton={<OrderSkeleton />}
      gap={space.l}
      contentContainerStyle={styles.rows}
    />
  )
}
