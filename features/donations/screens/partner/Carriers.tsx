import {StyleSheet} from 'react-native'

import type {OrderCarrier} from '@/api/records/checkout'
import {OrderSkeleton} from '@/features/orders/OrderSkeleton'
import {PagedList} from '@/ui/lists/PagedList'
import type {ShownList} from '@/ui/lists/shownList'
import {space} from '@/ui/theme/themed'
import {CarrierSelect} from '../../CarrierSelect'

const styles = StyleSheet.create({rows: {padding: space.page}})

type Props = {list: ShownList<OrderCarrier>; onChoose: (carrier: OrderCarrier) => void}

/** The carriers that take an order to its partner. */
export const Carriers = ({list, onChoose}: Props) => (
  <PagedList
    list={list}
    empty="No carriers found"
    skeleton={<OrderSkeleton />}
    gap={space.l}
    contentContainerStyle={styles.rows}
    renderItem={({item: carrier}) => (
      <CarrierSelect
        carrierLogo={carrier.logo}
        carrierName={carrier.name}
        carrierFreeShipping={carrier.info?.free_shipping}
        carrierPointsCount={carrier.info?.points?.count}
        price={carrier.info?.price}
        handleBtnClick={() => onChoose(carrier)}
      />
    )}
  />
)
