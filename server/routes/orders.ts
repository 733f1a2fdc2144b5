import {data} from '../data'
import type {Member} from '../fixtures/members'
import {choice, textOf} from '../input'
import {orderFor, requestFor, requestsAt, statusOf, swapEntries, swapFor, swapsAt} from '../records/orders'
import {page} from '../page'
import {ownerOf, withUsername} from '../records/people'
import {existing} from '../refusals'
import {on, onOpen} from '../router'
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

/** An order is its parties' alone. Its id is its number, too. */
const ownOrder = (me: Member, id: string) => {
  const order = data.orders.find(one => one.id === Number(id) && [one.buyerId, one.sellerId].includes(me.id))
  return existing(order, 'order')
}
const ownSwap = (me: Member, id: string) => {
  const swap = [...swapsAt(me, 'ownerId'), ...swapsAt(me, 'askerId')].find(one => one.id === Number(id))
  return existing(swap, 'swap')
}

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
    const listed = found.filter(({status}) => !wanted.length || wanted.includes(status))
    return page(listed, query, requestFor)
  },
})
// The sides of a swap are the other way round than those of its requests.
on('getSwaps', {
  GET: ({params, query, me}) =>
    page(swapEntries(me, params.side === 'RECEIVER' ? 'ownerId' : 'askerId', params.status ?? 'ALL'), query),
})
on('acceptSwapRequest', {
  GET: ({params, me}) => {
    const request = data.swapRequests.find(
      one => one.id === Number(params.id) && [one.ownerId, one.askerId].includes(me.id),
    )
    return requestFor(existing(request, 'request'))
  },
})

// Here the sender is who sends the parcel.
on('getSwapOrders', {
  GET: ({params, query, me}) => {
    const found = swapsAt(me, params.side === 'RECEIVER' ? 'askerId' : 'ownerId')
    const listed = found.filter(swap => !params.status || isListedAs(statusOf(swap), params.status))
    return page(listed, query, swapFor)
  },
})
on('getSwapOrderInfo', {GET: ({params, me}) => swapFor(ownSwap(me, params.id))})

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
