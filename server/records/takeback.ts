import type {ActionOrderDetails} from '@/api/records/donations'
import {points, takeBacks, type TakeBackOrder} from '../fixtures/takeback'

/** A take-back order with its form, filled in as it was. */
export const takeBackFor = (order: TakeBackOrder): ActionOrderDetails => {
  const {id: orderId, created_at, parcel_type, pointId, takeBackId, packages} = order
  const {description, address, city, postcode, carrier} = points.find(({id}) => id === pointId)!
  const form = carrier!.form?.map(row => (row.name === 'packages_qty' ? {...row, value: packages} : row))
  const take_back = takeBacks.find(({id}) => id === takeBackId)!
  const status = order.status.toLowerCase().replaceAll('_', ' ')
  return {
    id: orderId,
    number: `T-${1000 + orderId}`,
    created_at,
    parcel_type,
    status: order.status,
    status_name: status[0]!.toUpperCase() + status.slice(1),
    price: Number(carrier!.info!.price || take_back.price || 0) * packages,
    currency: 'GBP',
    items: [],
    take_back,
    point: {name: description, street: address, city, postcode},
    carrier,
    selected_carrier: carrier!.id,
    carriers: [{...carrier!, form}],
  }
}
