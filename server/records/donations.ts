import type {OrderCarrier} from '@/api/records/checkout'
import type {ActionOrder, ActionOrderDetails} from '@/api/records/donations'
import {organisations} from '../fixtures/charities'
import {recyclers, type Sending} from '../fixtures/donations'
import type {Member} from '../fixtures/members'
import {textOf} from '../input'
import {page} from '../page'
import {openPage} from './openPage'
import {withUsername} from './people'
import {ownRecord} from '../refusals'
import {isListedAs, nameOfStatus} from './statuses'

const carriersOf = ({to}: Sending): OrderCarrier[] =>
  [...organisations, ...recyclers].find(({username}) => username === to)?.carriers ?? []

const carrierOf = (sending: Sending) => carriersOf(sending).find(({id}) => id === sending.carrierId)

/** The product that was bought, else the postage of every parcel. */
export const priceOf = (sending: Sending) => {
  const {form, product, isPurchase} = sending
  if (isPurchase && product) return product.price
  return Number(carrierOf(sending)?.info?.price ?? 0) * Number(form.packages_qty ?? 1)
}

const orderFor = (sending: Sending): ActionOrder => {
  const {id, status, created_at, items, product, isPurchase} = sending
  const carrier = carrierOf(sending)
  const {id: partnerId, name, username, role, avatar: logo} = withUsername(sending.to)!
  const partner = {id: partnerId, name, username, logo}
  return {
    id,
    number: String(id),
    status,
    status_name: nameOfStatus(status),
    created_at,
    price: priceOf(sending),
    currency: 'GBP',
    items: items.map(({id: itemId, image}) => ({id: itemId, image})),
    carrier,
    ...(role === 'RETAILER' ? {recycler: partner} : {charity: partner}),
    profile_item: product && {image: product.image, title: product.name},
    recycler_carrier: product && {logo: carrier?.logo},
    buy_now: isPurchase,
    pending_payment: openPage(role === 'RETAILER' ? 'upcycles' : 'donations', id),
    parcel_type: 'label',
  }
}

const own = (all: Sending[], me: Member, id: string) => ownRecord(me, all, id, 'order')

/** A member's orders of one kind, in the status that the query names. */
export const sendingsOf = (all: Sending[], me: Member, query: URLSearchParams) => {
  const wanted = textOf(query.get('status'))
  const found = all.filter(({ownerId, status}) => ownerId === me.id && (!wanted || isListedAs(status, wanted)))
  return page(found, query, orderFor)
}

export const ownSending = (all: Sending[], me: Member, id: string) => orderFor(own(all, me, id))

/** The same order with its form, filled in as it was. */
export const editedSending = (all: Sending[], me: Member, id: string): ActionOrderDetails => {
  const sending = own(all, me, id)
  const {carrierId, form} = sending
  const carriers = carriersOf(sending).map(carrier =>
    carrier.id === carrierId
      ? {...carrier, form: carrier.form?.map(row => ({...row, value: form[row.name] ?? null}))}
      : carrier,
  )
  return {...orderFor(sending), selected_carrier: carrierId, carriers}
}
