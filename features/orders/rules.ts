import type {Amount} from '@/api/records/common'
import type {OrderKind, OrderParty, OrderViewType} from '@/api/records/orders'

const houseAccounts = ['kestrow', 'vesk']

/** The shop itself sells: nobody can visit its profile or write to it. */
export const isHouseAccount = ({seller}: {seller?: OrderParty}) =>
  houseAccounts.includes(seller?.username?.toLowerCase() ?? '')

type Priced = {sum_price?: Amount; price?: Amount; items_price?: Amount; sub_total?: Amount}

/** An amount that was sent. A text such as "0.00" is one, the number 0 is none. */
export const isAmount = (amount?: Amount | null): amount is Amount => !!amount

/** What the row of an item or an order says as its price. */
export const rowPrice = ({sum_price, price, items_price, sub_total}: Priced): Amount | undefined =>
  isAmount(sum_price) ? Number(sum_price).toFixed(2) : [price, items_price, sub_total].find(isAmount)

type Parties = {type?: string; buyer?: OrderParty; sender?: OrderParty}

/** What the viewer is in a row of a list. */
export const rowViewType = (viewer: string | undefined, kind: OrderKind, {buyer, sender}: Parties): OrderViewType => {
  if (kind === 'swap') return viewer === sender?.username ? 'OFFER' : 'REQUEST'
  return viewer === buyer?.username ? 'BOUGHT' : 'SOLD'
}

/** What the viewer is in an order that fills a page. In a swap the list that opened it tells. */
export const detailsViewType = (
  viewer: string | undefined,
  kind: string,
  record: Parties,
  openedFrom?: string,
): OrderViewType | undefined => {
  if (kind === 'resell') return rowViewType(viewer, kind, record)
  const isSwap = kind === 'swap' && ['SWOP', 'REQUEST'].includes(record.type ?? '')
  return isSwap && (openedFrom === 'OFFER' || openedFrom === 'REQUEST') ? openedFrom : undefined
}
