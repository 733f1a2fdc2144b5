import type {Charity} from '@/api/records/charities'
import type {Recycler} from '@/api/records/donations'
import type {Organisation} from '../fixtures/charities'
import {recyclers} from '../fixtures/donations'
import type {Member} from '../fixtures/members'
import {visibleItems} from './items'
import {ownerOf, withUsername} from './people'

export const charityOf = ({username, description, micro_donations_url, external_link}: Organisation): Charity => {
  const {id, name, avatar} = withUsername(username)!
  return {id, username, name, company_name: name, description, logo: avatar, micro_donations_url, external_link}
}

/** Whether a member is a partner, who makes new things out of old clothes and sells them. */
export const isPartner = (memberId: number) => recyclers.some(({username}) => username === ownerOf(memberId).username)

export const everyRecycler = (me: Member) =>
  recyclers.map(({username, title, description, productIds}): Recycler => {
    const {id, name, avatar: logo} = withUsername(username)!
    const products = visibleItems(me).filter(item => productIds.includes(item.id))
    return {
      id,
      name,
      logo,
      logos: logo ? [0 as const, 1 as const].map(dark_mode => ({dark_mode, url: logo})) : [],
      title,
      description,
      upcycle_items: products.map(item => ({
        id: item.id,
        title: item.name,
        image: item.img,
        price: item.actual_price,
        currency: item.actual_currency,
      })),
      // Old clothes may travel free; what is made of them doesn't.
      carrier: {free_shipping: 0},
    }
  })
