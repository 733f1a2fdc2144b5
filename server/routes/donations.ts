import {data} from '../data'
import {recyclers} from '../fixtures/donations'
import {everyRecycler} from '../records/partners'
import {withUsername} from '../records/people'
import {existing} from '../refusals'
import {on} from '../router'
import {editedSending, ownSending, sendingsOf} from '../records/donations'

on('getDonateStickers', {GET: ({query, me}) => sendingsOf(data.donations, me, query)})
on('getAllDonateStickers', {GET: ({query, me}) => sendingsOf(data.donations, me, query)})
on('getDonationOrderDetails', {GET: ({params, me}) => ownSending(data.donations, me, params.id)})
on('getDonateOrderDetails', {GET: ({params, me}) => editedSending(data.donations, me, params.id)})

on('getRecycleStickers', {GET: ({query, me}) => sendingsOf(data.upcycles, me, query)})
on('getAllRecycleStickers', {GET: ({query, me}) => sendingsOf(data.upcycles, me, query)})
on('getUpcyclesOrderDetails', {GET: ({params, me}) => ownSending(data.upcycles, me, params.id)})
on('getUpcycleOrderDetails', {GET: ({params, me}) => editedSending(data.upcycles, me, params.id)})

on('getRecyclersList', {GET: ({me}) => ({recyclers: everyRecycler(me)})})
on('getRecycleCarrierList', {
  GET: ({params}) => {
    const partner = recyclers.find(({username}) => String(withUsername(username)?.id) === params.id)
    return {carriers: existing(partner, 'partner').carriers}
  },
})
