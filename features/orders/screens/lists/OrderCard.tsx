import type {Order} from '@/api/records/orders'
import {useAppSelector} from '@/store'
import {Button} from '@/ui/forms/Button'
import {useNavigate} from '@/ui/navigate'
import {OrderedItem} from './OrderedItem'
import {OrderFrame} from '../../OrderFrame'
import {OrderHeader} from '../../OrderHeader'
import {OrderSummary} from './OrderSummary'
import {rowViewType} from '../../rules'

/** A sale or purchase in a list. */
export function OrderCard({order, type}: {order: Order; type: 'SOLD' | 'BOUGHT'}) {
  const viewer = useAppSelector(({auth}) => auth.user?.username)
  const navigate = useNavigate()
  const {id, item, items = item ? [item] : []} = order
  return (
    <OrderFrame>
      <OrderHeader item={order} viewType={rowViewType(viewer, 'resell', order)} />
      {items.map(one => (
        <OrderedItem key={one.id} item={one} />
      ))}
      <OrderSummary item={order} />
      <Button
        title={type === 'BOUGHT' ? 'Purchase Details' : 'Order Details'}
        onPress={() => navigate('OrderDetailsScreen', {orderId: id, order, orderType: 'resell'})}
      />
    </OrderFrame>
  )
}
