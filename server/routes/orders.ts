import type {OrderStatus} from '@/api/records/common'
import {data} from '../data'
import {carriers} from '../fixtures/delivery'
import type {Member} from '../fixtures/members'
import {check, choice, fieldsOf, isRefused, textOf} from '../input'
import {
  isOpen,
  isPaid,
  orderFor,
  ownOrder,
  ownSwap,
  post,
  reach,
  requestFor,
  requestsAt,
  requestsOf,
  requestStatus,
  statusOf,
  swapFor,
  swapsAt,
} from '../records/orders'
import {page} from '../page'
import {endPayments} from '../records/openPage'
import {filledCarrier, placeSwap} from '../records/purchases'
import {visibleItems} from '../records/items'
import {ownerOf, withUsername} from '../records/people'
import {tellOfOrder} from '../records/sales'
import {swapEntries} from '../records/swaps'
import {answerProposal, chatWithHalf, confirmSwap, move, propose, receive, tellOfRequest} from '../records/swapChats'
import {existing, Refusal} from '../refusals'
import {ok, on, onOpen, type Call} from '../router'
import {chipsOf, isListedAs, nameOfStatus} from '../records/statuses'

on('getStatuses', {GET: ({params}) => existing(choice(chipsOf, params.kind), 'list')})

const ordersOf = (me: Member, view: string) => {
  const side = existing(choice({BOUGHT: 'buyerId', SOLD: 'sellerId'} as const, view), 'list')
  return data.orders.filter(order => order[side] === me.id)
}

on('getAllOrders', {
  GET: ({params, query, me}) => page(ordersOf(me, params.view), query, order => orderFor(me, order)),
})
on('getOrders', {
  GET: ({params, query, me}) => {
    const {view, status} = params
    const found = ordersOf(me, view).filter(order => {
      const now = statusOf(order)
      return isListedAs(now, status) || (status === 'NEW' && now === 'COMPLETE_PAYMENT')
    })
    return page(found, query, order => orderFor(me, order))
  },
})

on('getOrderInfo', {GET: ({params, me}) => orderFor(me, ownOrder(me, params.id))})
on('getOrderStatuses', {
  GET: ({params, me}) => {
    const {steps} = params.kind === 'swap' ? ownSwap(me, params.id) : ownOrder(me, params.id)
    return steps.map(({status, created_at}, at) => ({id: at + 1, name: nameOfStatus(status), created_at}))
  },
})

on('getSwapRequests', {
  GET: ({query, me}) => {
    const wanted = textOf(query.get('statuses')).split(',').filter(Boolean)
    const found = requestsAt(me, query.get('side') === 'RECEIVER' ? 'askerId' : 'ownerId')
    const listed = found.filter(one => !wanted.length || wanted.includes(requestStatus(me, one)))
    return page(listed, query, one => requestFor(me, one))
  },
})
// The sides of a swap are the other way round than those of its requests.
on('getSwaps', {
  GET: ({params, query, me}) =>
    page(swapEntries(me, params.side === 'RECEIVER' ? 'ownerId' : 'askerId', params.status || 'ALL'), query),
})
const ownRequest = (me: Member, id: string, sides: ('ownerId' | 'askerId')[] = ['ownerId', 'askerId']) => {
  const request = data.swapRequests.find(one => one.id === Number(id) && sides.some(side => one[side] === me.id))
  return existing(request, 'request')
}
const fits = (isFitting: boolean) => {
  if (!isFitting) throw new Refusal(422, {message: 'This is no longer possible.'})
}

const withdraw = ({params, me}: Pick<Call<'{id}'>, 'params' | 'me'>) => {
  const request = ownRequest(me, params.id, ['askerId'])
  fits(isOpen(request))
  data.swapRequests = data.swapRequests.filter(one => one !== request)
  tellOfRequest(request)
  return ok
}
on('acceptSwapRequest', {
  GET: ({params, me}) => requestFor(me, ownRequest(me, params.id)),
  POST: ({params, body, me}) => {
    // What two members confirm at the end is the whole swap.
    const chat = chatWithHalf(params.id)
    if (chat) {
      fits(body.status === 'ACCEPTED')
      confirmSwap(me, chat, params.id)
    } else {
      fits(isOpen(ownRequest(me, params.id, ['ownerId'])))
      answerProposal(me, params.id, body.status)
    }
    return ok
  },
  DELETE: withdraw,
})
on('cancelSwapRequest', {POST: withdraw})
on('answerSwapItem', {
  POST: ({params, body, me}) => {
    answerProposal(me, params.id, body.status)
    return ok
  },
})
on('sendSwapRequest', {
  POST: ({params, me, header}) => {
    const item = visibleItems(me).find(({id}) => String(id) === params.id)
    return {...ok, ...propose(me, existing(item, 'item'), header('X-Socket-Id'))}
  },
})
on('changeSwapStatus', {
  POST: ({params, body, me}) => {
    receive(me, params.id, body.status)
    return ok
  },
})

// Here the sender is who sends the parcel.
on('getSwapOrders', {
  GET: ({params, query, me}) => {
    const found = swapsAt(me, params.side === 'RECEIVER' ? 'askerId' : 'ownerId')
    const listed = found.filter(swap => !params.status || isListedAs(statusOf(swap), params.status))
    return page(listed, query, swap => swapFor(me, swap))
  },
})
on('getSwapOrderInfo', {GET: ({params, me}) => swapFor(me, ownSwap(me, params.id))})
on('generateSwapLabel', {
  POST: ({body, me}) => {
    const carrier = filledCarrier(carriers, body.carrier_id, fieldsOf(body, /^(?:receiver|sender)_form\[(\w+)\]$/))
    const requestIds = [body['requests_ids[]'] ?? []].flat().map(Number)
    // Its labels come once it is paid.
    return {labels: [], swap: placeSwap(me, requestIds, carrier, body.address_id)}
  },
})
on('getSwapLabel', {
  POST: ({params, me}) => {
    const swap = ownSwap(me, params.id)
    existing(requestsOf(swap)[0]?.ownerId === me.id, 'swap')
    fits(isPaid(swap))
    post(swap, 'TO_SENT', status => move(swap, status))
    return {labels: [{link: `/label/${swap.id}`}]}
  },
})

/** What one of its parties does with an order, while it stands so that they can. */
const step = (
  me: Member,
  id: string,
  side: 'buyerId' | 'sellerId' | undefined,
  from: OrderStatus[],
  to: OrderStatus,
) => {
  const order = ownOrder(me, id)
  existing(!side || order[side] === me.id, 'order')
  fits(from.includes(statusOf(order)))
  reach(order, to)
  return ok
}
on('declineResellRequest', {
  POST: ({params, me}) => {
    const answer = step(me, params.id, undefined, ['NEW', 'PAYMENT_FAILED'], 'CANCELED')
    endPayments('orders', [Number(params.id)])
    return answer
  },
})
on('acceptResellRequest', {
  POST: ({params, me}) => step(me, params.id, 'sellerId', ['COMPLETE_PAYMENT'], 'TO_BE_SENT'),
})
on('changeOrderStatus', {
  POST: ({params, body, me}) => {
    fits(body.status === 'DELIVERED')
    return step(me, params.id, 'buyerId', ['TO_BE_COLLECTED'], 'DELIVERED')
  },
})
on('getOrderStickersDetails', {
  POST: ({params, me}) => {
    const order = ownOrder(me, params.id)
    existing(order.sellerId === me.id, 'order')
    fits(!!orderFor(me, order).parcel)
    post(order, 'TO_BE_SENT', status => {
      reach(order, status)
      tellOfOrder(order, order.buyerId, status === 'SENT' ? 'sent' : 'delivered')
    })
    return {label: {link: `/label/${order.id}`}}
  },
})

/** Who may rate whom for an order or a swap. */
const ratingFor = (me: Member, type: unknown, id: unknown) => {
  if (type === 'swop') {
    const swap = ownSwap(me, id)
    const request = requestsOf(swap)[0]!
    existing(request.ownerId === me.id, 'swap')
    return {swapId: swap.id, to: request.askerId, status: statusOf(swap)}
  }
  const order = ownOrder(me, id)
  existing(order.buyerId === me.id, 'order')
  return {orderId: order.id, to: order.sellerId, status: statusOf(order)}
}
on('ratingUser', {
  POST: ({body, me}) => {
    const {status, ...rated} = ratingFor(me, body.rateable_type, body.rateable_id)
    const {orderId, swapId} = rated
    fits(status === 'DELIVERED' && !data.ratings.some(one => one.orderId === orderId && one.swapId === swapId))
    const comment = textOf(body.comment)
    const value = Number(body.value) || 1
    check({
      value: ![1, 2, 3, 4, 5].includes(value) && 'Please give one to five stars.',
      description: (!comment && 'Comment is required.') || (isRefused(comment) && 'This comment cannot be posted.'),
    })
    data.ratings.unshift({...rated, from: me.id, value, comment, created_at: new Date().toISOString()})
    return ok
  },
})

onOpen('ratings', {
  GET: ({params}) => {
    const member = existing(withUsername(params.username), 'member')
    return {
      items: data.ratings
        .filter(({to}) => to === member.id)
        .map(({from, comment, created_at}) => {
          const {username, avatar} = ownerOf(from)
          return {username, avatar, comment, created_at}
        }),
    }
  },
})
