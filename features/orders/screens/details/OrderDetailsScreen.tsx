import {StyleSheet, View} from 'react-native'

import type {OrderViewType} from '@/api/records/orders'
import {useAppSelector} from '@/store'
import {Screen} from '@/ui/frame/Screen'
import {LoadedPage} from '@/ui/lists/Loaded'
import type {ScreenProps} from '@/ui/screen'
import {space} from '@/ui/theme/themed'
import {OrderedItem} from '../lists/OrderedItem'
import {OrderHeader} from '../../OrderHeader'
import {OrderSummary} from '../lists/OrderSummary'
import {detailsViewType} from '../../rules'
import {OrderActions} from './OrderActions'
import type {OpenedOrder} from './possibleActions'
import {useOpenedOrder} from './useOpenedOrder'

const styles = StyleSheet.create({page: {gap: space.xl, padding: space.page}})

const titles: Partial<Record<OrderViewType, string>> = {BOUGHT: 'Purchase Details', SOLD: 'Order Details'}

const itemsOf = ({type, item, items, requests}: OpenedOrder) => {
  if (type === 'SWOP') return requests?.map(request => request.item) ?? items ?? []
  return items ?? (item ? [item] : [])
}

/** A purchase, a sale or a swap, with all that can be done about it. */
export function OrderDetailsScreen({navigation, route}: ScreenProps<'OrderDetailsScreen'>) {
  const {orderType, type} = route.params
  const viewer = useAppSelector(({auth}) => auth.user?.username)
  const {order, history} = useOpenedOrder(route.params)
  const viewType = order.record && detailsViewType(viewer, orderType, order.record, type)
  const isSwap = orderType === 'swap'

  return (
    <Screen title={isSwap ? 'Swap Details' : (viewType && titles[viewType]) || 'Order Details'}>
      <LoadedPage record={order} missing="Order not found">
        {item => (
          <View style={styles.page}>
            <OrderHeader item={item} viewType={viewType} detailsView />
            {itemsOf(item).map(one => (
              <OrderedItem key={one.id} item={one} />
            ))}
            {!isSwap && <OrderSummary item={item} showFullSummary />}
            <OrderActions
              order={item}
              orderType={orderType}
              viewType={viewType}
              orderStatusesHistory={history}
              reload={order.reload}
              leave={navigation.goBack}
            />
          </View>
        )}
      </LoadedPage>
    </Screen>
  )
}
