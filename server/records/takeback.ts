import type {OrderCarrier} from '@/api/records/checkout'
import type {ActionOrderDetails} from '@/api/records/donations'
import {points, takeBacks, type TakeBackOrder} from '../fixtures/takeback'
import {openPage} from './openPage'
import {amount} from './prices'
import {nameOfStatus} from './statuses'

export const packagesIn = ({form}: TakeBackOrder) => Number(form.packages_qty ?? 1)

/** A take-back order with its form, filled in as it was. */
export const takeBackFor = (order: TakeBackOrder): ActionOrderDetails => {
  const {id: orderId, created_at, parcel_type, pointId, takeBackId, status, form} = order
  const {description, address, city, postcode, carrier: asked} = points.find(({id}) => id === pointId)!
  const take_back = takeBacks.find(({id}) => id === takeBackId)!
  // The price of the programme is for labels, not for codes.
  const price = Number(asked!.info!.price || (parcel_type === 'label' && take_back.price) || 0)
  // Whoever pays later sees the price of this order, not that of the point.
  const carrier = {
    ...asked!,
    info: {...asked!.info, price: amount(price), free_shipping: price ? 0 : 1},
  } satisfies OrderCarrier
  return {
    id: orderId,
    number: `T-${1000 + orderId}`,
    created_at,
    parcel_type,
    status,
    status_name: nameOfStatus(status),
    price: amount(price * packagesIn(order)),
    currency: 'GBP',
    items: [],
    take_back,
    point: {name: description, street: address, city, postcode},
    carrier,
    selected_carrier: carrier.id,
    carriers: [{...carrier, form: carrier.form?.map(row => ({...row, value: form[row.name] ?? null}))}],
    pending_payment: openPage('takesBacksOrders', orderId),
  }
}
