import type {ActionOrder} from '@/api/records/donations'
import type {Id} from '@/api/route'
import {CarrierSelect, type CarrierSelectProps} from './CarrierSelect'

type Props = Pick<
  CarrierSelectProps,
  'carrierLogo' | 'carrierName' | 'kind' | 'handleBtnClick' | 'showOrderHeader' | 'isTakeBack'
> & {
  order: ActionOrder
  onItemRemoved: (order: Id, item: Id) => void
}

/** An order in a list: its parcel, and what goes with it. */
export function OrderEntry({order, showOrderHeader, onItemRemoved, ...card}: Props) {
  const {id, carrier, price, status, items} = order
  return (
    <CarrierSelect
      {...card}
      {...(showOrderHeader && {item: order, showOrderHeader})}
      orderId={id}
      additionalLogo={carrier?.logo}
      carrierFreeShipping={!!carrier?.info?.free_shipping}
      carrierPointsCount={carrier?.info?.points?.count}
      price={price}
      status={status}
      items={items}
      onItemRemoved={item => onItemRemoved(id, item)}
    />
  )
}
