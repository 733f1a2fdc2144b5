import {data} from '../data'
import {recyclers} from '../fixtures/donations'
import {everyRecycler} from '../records/partners'
import {withUsername} from '../records/people'
import {existing} from '../refusals'
import {on} from '../router'
import {editedSending, ownSending, sendingsOf} from '../records/donations'
import {moneyGift} from '../records/gifts'
import {addToSending, changeSending, labelsFor, nextStep, takeFromSending} from '../records/sendings'

on('getDonateStickers', {GET: ({query, me}) => sendingsOf(data.donations, me, query)})
on('getAllDonateStickers', {GET: ({query, me}) => sendingsOf(data.donations, me, query)})
on('getDonationOrderDetails', {
  GET: ({params, me}) => moneyGift(me, params.id) ?? ownSending(data.donations, me, params.id),
})
on('getDonateOrderDetails', {GET: ({params, me}) => editedSending(data.donations, me, params.id)})
on('addNewDonation', {POST: ({body, me}) => nextStep(me, 'donations', body)})
on('updateDonationOrder', {PUT: ({params, body, me}) => changeSending(me, 'donations', params.id, body)})
on('getDonateStickersDetails', {POST: ({params, me}) => labelsFor(me, 'donations', params.id)})
on('addDonateOrderItems', {POST: ({params, body, me}) => addToSending(me, 'donations', params.id, body)})
on('deleteDonateOrderItems', {POST: ({params, body, me}) => takeFromSending(me, 'donations', params.id, body)})

on('getRecycleStickers', {GET: ({query, me}) => sendingsOf(data.upcycles, me, query)})
on('getAllRecycleStickers', {GET: ({query, me}) => sendingsOf(data.upcycles, me, query)})
on('getUpcyclesOrderDetails', {GET: ({params, me}) => ownSending(data.upcycles, me, params.id)})
on('getUpcycleOrderDetails', {GET: ({params, me}) => editedSending(data.upcycles, me, params.id)})
on('addNewUpcycle', {POST: ({body, me}) => nextStep(me, 'upcycles', body)})
on('updateUpcyclesOrder', {PUT: ({params, body, me}) => changeSending(me, 'upcycles', params.id, body)})
on('getRecycleStickersDetails', {POST: ({params, me}) => labelsFor(me, 'upcycles', params.id)})
on('addRecycleOrderItems', {POST: ({params, body, me}) => addToSending(me, 'upcycles', params.id, body)})
on('deleteRecycleOrderItems', {POST: ({params, body, me}) => takeFromSending(me, 'upcycles', params.id, body)})

on('getRecyclersList', {GET: ({me}) => ({recyclers: everyRecycler(me)})})
on('getRecycleCarrierList', {
  GET: ({params}) => {
    const partner = recyclers.find(({username}) => String(withUsername(username)?.id) === params.id)
    return {carriers: existing(partner, 'partner').carriers}
  },
})
