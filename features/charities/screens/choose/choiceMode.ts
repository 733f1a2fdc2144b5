import type {Kind} from '../../kinds'
import {findWay, type Way} from '../findWay'

type Mode = {
  title: string
  code: string
  leadsTo: 'selection' | 'money' | 'shops'
  step?: string
  /** Who is listed: those that offer this. */
  offer: string
}

const charity = 'Step 1: Choose a charity'
const school = 'Step 1: Choose a school'
const modes: Record<Kind, Mode[]> = {
  charity: [
    {
      title: 'Resell for charity',
      code: 'RESELL_FOR_CHARITY',
      leadsTo: 'selection',
      step: charity,
      offer: 'VIRTUAL_CHARITY',
    },
    {title: 'Micro-donation', code: 'MICRO_DONATION', leadsTo: 'money', step: charity, offer: 'MICRO_DONATIONS'},
    {
      title: 'Donate at the charity shop',
      code: 'CHARITY_SHOPS',
      leadsTo: 'shops',
      step: 'Choose the charity you want to donate to ',
      offer: 'CHARITY_SHOPS',
    },
    {title: 'Free post donation', code: 'SEND_BY_POST', leadsTo: 'selection', offer: 'SEND_BY_POST'},
  ],
  school: [
    {title: 'Resell for School', code: 'VIRTUAL_SCHOOL', leadsTo: 'selection', step: school, offer: 'VIRTUAL_SCHOOL'},
    {title: 'Micro-donation', code: 'MICRO_DONATIONS', leadsTo: 'money', step: school, offer: 'MICRO_DONATIONS'},
    {title: 'Swap', code: 'SWAP', leadsTo: 'selection', step: school, offer: 'VIRTUAL_SCHOOL'},
  ],
}
const offers: Record<Kind, string[]> = {
  charity: ['MICRO_DONATIONS', 'VIRTUAL_CHARITY', 'SEND_BY_POST', 'CHARITY_SHOPS'],
  school: ['MICRO_DONATIONS', 'VIRTUAL_SCHOOL', 'SEND_BY_POST', 'CHARITY_SHOPS'],
}

/** For which way of giving somebody is chosen. A tile whose title is new is known by what it offers. */
export const choiceMode = (kind: Kind, way: Way = {}) =>
  findWay(modes[kind], way) ?? modes[kind].find(({offer}) => offer === way.entitlement)

/** Asks for those that offer it. */
export const choiceQuery = (kind: Kind, {offer}: Mode) => ({
  ...Object.fromEntries(offers[kind].map(one => [one, one === offer ? '1' : '0'])),
  type: 'donation',
})
