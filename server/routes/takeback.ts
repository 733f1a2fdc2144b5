import {data} from '../data'
import {accepted, points, refused, takeBacks, takeBackTypes} from '../fixtures/takeback'
import type {Member} from '../fixtures/members'
import {textOf} from '../input'
import {page} from '../page'
import {distance, placeOf} from '../records/places'
import {takeBackFor} from '../records/takeback'
import {orderTakeBack, takeBackLabels} from '../records/takebackOrders'
import {existing, ownRecord} from '../refusals'
import {on, onOpen} from '../router'

onOpen('getTakeBackTypes', {GET: () => ({items: takeBackTypes})})
onOpen('getTakeBackScreenData', {
  GET: () => ({
    items: [{img: '/pictures/banners/take-back.svg'}, {img: '/pictures/banners/second-life.svg'}],
    meta_data: {title: 'Give Clothes Back', description: 'Drop off what you no longer wear, close to you.'},
    accepted_items: accepted,
    non_accepted_items: refused,
  }),
})

onOpen('getTakeBackList', {
  GET: ({query}) => {
    const type = textOf(query.get('take_back_type'))
    const phrase = textOf(query.get('phrase')).toLowerCase()
    const first = textOf(query.get('id')) || textOf(query.get('firstItem'))
    const found = takeBacks.filter(one => (!type || one.type === type) && one.name?.toLowerCase().includes(phrase))
    const isFirst = ({id}: {id: unknown}) => String(id) === first
    return page([...found.filter(isFirst), ...found.filter(one => !isFirst(one))], query)
  },
})
onOpen('getTakeBack', {
  GET: ({params}) => {
    const found = takeBacks.find(({id}) => String(id) === params.id)
    return existing(found, 'programme')
  },
})

onOpen('getTakeBackPoints', {
  GET: ({query}) => {
    const type = textOf(query.get('take_back_type'))
    const programme = textOf(query.get('take_back_id'))
    const offered = points.filter(({takeBacks: all}) =>
      all?.some(one => (!type || one.type === type) && (!programme || String(one.id) === programme)),
    )
    const phrase = textOf(query.get('phrase')).toLowerCase()
    if (phrase) {
      const place = placeOf(phrase)
      return {
        points: offered.filter(({description, address, city, postcode}) =>
          `${description} ${address} ${city} ${postcode}`.toLowerCase().includes(phrase),
        ),
        ...(place && {found_coordinate: {lat: String(place.lat), lng: String(place.lng)}}),
      }
    }
    const centre = {lat: Number(query.get('lat')), lng: Number(query.get('lng'))}
    const far = ({lat, lng}: {lat: string; lng: string}) => distance(centre, {lat: Number(lat), lng: Number(lng)})
    return {
      points: offered
        .filter(point => far(point) <= Number(query.get('distance')))
        .toSorted((one, other) => far(one) - far(other))
        .slice(0, Number(query.get('limit')) || undefined),
    }
  },
})

on('takeBackOrder', {POST: ({me, body}) => orderTakeBack(me, body)})
on('getTakeBackStickersDetails', {POST: ({me, params}) => takeBackLabels(me, params.id)})
on('takeBackOrders', {
  GET: ({me, query}) => {
    const status = textOf(query.get('status'))
    const mine = data.takeBackOrders.filter(one => one.ownerId === me.id && (!status || one.status === status))
    return page(mine, query, takeBackFor)
  },
})
const order = (me: Member, id: string) => takeBackFor(ownRecord(me, data.takeBackOrders, id, 'order'))
on('getTakesBackOrderDetails', {GET: ({me, params}) => order(me, params.id)})
on('getTakeBackOrderDetails', {GET: ({me, params}) => order(me, params.id)})
