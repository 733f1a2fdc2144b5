import type {DonationEntitlement} from '@/api/records/charities'
import {charityTiles, organisations, schoolTiles, type Organisation} from '../fixtures/charities'
import type {Member} from '../fixtures/members'
import {textOf} from '../input'
import {countsOf, entriesOf} from '../records/gifts'
import {charityOf} from '../records/partners'
import {withUsername} from '../records/people'
import {pointsNear} from '../records/places'
import {existing} from '../refusals'
import {on, onOpen} from '../router'

onOpen('getCharityDonationTypes', {GET: () => charityTiles})
onOpen('getSchoolIcons', {GET: () => schoolTiles})

const postsFree = ({external_link, carriers}: Organisation) =>
  !!external_link || carriers.some(({info}) => info?.free_shipping)

const wayOf: Record<string, DonationEntitlement> = {
  VIRTUAL_CHARITY: 'VIRTUAL_CHARITY',
  VIRTUAL_SCHOOL: 'VIRTUAL_SCHOOL',
  MICRO_DONATIONS: 'MICRO_DONATIONS',
  SEND_BY_POST: 'SEND_BY_POST',
  CHARITY_SHOPS: 'CHARITY_SHOPS',
}
const found = (role: Member['role'], query: URLSearchParams) => {
  const phrase = textOf(query.get('phrase')).toLowerCase()
  const ways = Object.keys(wayOf).flatMap(name => (query.get(name) === '1' ? wayOf[name]! : []))
  // Goods are sold for either.
  if (query.get('allow_resell') === '1') ways.push(role === 'SCHOOL' ? 'VIRTUAL_SCHOOL' : 'VIRTUAL_CHARITY')
  // Only a sender of parcels says whether the postage must be free.
  const free = query.get('free_shipping')
  if (free !== null) ways.push('SEND_BY_POST')
  return organisations
    .filter(({username, takes}) => withUsername(username)?.role === role && ways.every(way => takes.includes(way)))
    .filter(one => free !== '1' || postsFree(one))
    .map(charityOf)
    .filter(({name}) => name!.toLowerCase().includes(phrase))
}
onOpen('getCharityList', {GET: ({query}) => found('CHARITY', query)})
onOpen('getSchoolList', {GET: ({query}) => found('SCHOOL', query)})

const organisation = (id: string) => {
  const known = organisations.find(({username}) => String(withUsername(username)?.id) === id)
  return existing(known, 'charity')
}
onOpen('getDonateCarrierList', {GET: ({params}) => ({carriers: organisation(params.id).carriers})})

onOpen('getCharityClosestPointsByPhrase', {
  GET: ({params, query}) => {
    const {shops} = organisation(params.id)
    const points = pointsNear(query.get('phrase') ?? '', shops, Number(query.get('radius')), Number(query.get('limit')))
    return {points}
  },
})

on('getDonateActivity', {GET: ({me, query}) => countsOf(me, 'CHARITY', query)})
on('getSchoolsActivity', {GET: ({me, query}) => countsOf(me, 'SCHOOL', query)})
on('getDonateActivityItems', {GET: ({me, params, query}) => entriesOf(me, 'CHARITY', params.type, query)})
on('getSchoolsActivityItems', {GET: ({me, params, query}) => entriesOf(me, 'SCHOOL', params.type, query)})
