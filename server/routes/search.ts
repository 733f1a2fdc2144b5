import {randomUUID} from 'node:crypto'

import type {ListedItem} from '@/api/records/items'
import {data} from '../data'
import {brands} from '../fixtures/dictionaries'
import {newItems} from '../fixtures/discover'
import {marketplace} from '../fixtures/offers'
import {catalogue} from '../fixtures/products'
import {terms, tileBlocks} from '../fixtures/search'
import {influencers} from '../fixtures/social'
import type {Member} from '../fixtures/members'
import {check, textOf} from '../input'
import {page} from '../page'
import {withoutDisliked} from '../records/dislikes'
import {offerFor, offersFor, visibleItems, withListed} from '../records/items'
import {allListed, listedFor} from '../records/listed'
import {named, rowFor} from '../records/people'
import {matching} from '../records/products'
import {accountFor} from '../records/social-feed'
import {Refusal} from '../refusals'
import {ok, onOpen} from '../router'

const featureOf = ({statuses}: ListedItem) =>
  (['resell', 'swap'] as const)
    .filter(action => statuses?.[action])
    .join('&')
    .toUpperCase() || undefined

const mostAtOnce = 15

const discovered = (me: Member | undefined, all: ListedItem[], query: URLSearchParams) => {
  const brand = query.get('brand_id')
  const items = brand ? all.filter(({brand_id}) => String(brand_id) === brand) : all.slice(0, mostAtOnce)
  const shown = allListed(me, items).map(item => ({
    ...item,
    image: item.img,
    feature: item.type === 'ITEM' ? featureOf(item) : item.feature,
  }))
  return {items: shown, count: items.length, session_id: randomUUID()}
}

onOpen('discoverNewItems', {GET: ({query, me}) => discovered(me, newItems, query)})
onOpen('discoverSecondHandItems', {
  GET: ({query, me}) => {
    const offers = visibleItems(me).filter(
      ({ownerId, statuses, sold, brand}) =>
        ownerId !== me?.id && statuses?.resell && !sold && brand?.name !== 'Northline',
    )
    return discovered(
      me,
      offers.map(item => offerFor(me, item)),
      query,
    )
  },
})
onOpen('topBrands', {GET: () => ({items: brands.slice(0, 24)})})
onOpen('discoverTopUsers', {
  GET: ({me}) => ({
    items: named(me, '')
      .filter(({id}) => id !== me?.id)
      .map(member => rowFor(me, member))
      .sort((one, other) => other.wardrobe - one.wardrobe)
      .slice(0, 10),
  }),
})
onOpen('getFoundHistories', {GET: () => ({items: [], session_id: randomUUID()})})
onOpen('searchBlocks', {
  GET: ({query}) => page(tileBlocks, new URLSearchParams({page: query.get('page') ?? '1', per_page: '4'})),
})

const first = (type: keyof typeof terms, phrase: string) =>
  terms[type]
    .filter(term => term.includes(phrase))
    .slice(0, 1)
    .map(name => ({type, name}))

// One hint of each kind.
onOpen('search', {
  GET: ({query, me}) => {
    const phrase = textOf(query.get('phrase')).toLowerCase()
    const [member] = named(me, phrase)
    const social = influencers.find(({username}) => username.includes(phrase))
    return {
      items: [
        ...(member ? [{type: 'users' as const, name: member.username, avatar: member.avatar, role: member.role}] : []),
        ...(social ? [{type: 'socials_users' as const, name: social.username, avatar: social.avatar}] : []),
        ...first('items', phrase),
        ...first('feed_items', phrase),
      ],
    }
  },
})
onOpen('discoverSearchNew', {
  GET: ({query, me}) => {
    const phrase = textOf(query.get('phrase')).toLowerCase()
    return {
      marketplace: matching(offersFor(me, withListed(marketplace)), query).length,
      foryou: matching(withoutDisliked(me, catalogue), query).length,
      similar_phrases: terms.feed_items.filter(term => phrase && term.includes(phrase)),
    }
  },
})

onOpen('searchItems', {
  GET: ({query, me}) =>
    page(matching([...withoutDisliked(me, catalogue), ...offersFor(me, withListed(marketplace))], query), query, one =>
      listedFor(me, one),
    ),
})

onOpen('userProfiles', {
  GET: ({query, me}) => {
    const role = textOf(query.get('role'))
    const found = named(me, textOf(query.get('phrase'))).filter(member => !role || member.role === role)
    return page(found, query, member => rowFor(me, member))
  },
})

onOpen('searchUsers', {
  GET: ({query, me}) => ({
    items: named(me, textOf(query.get('phrase'))).map(member => ({
      ...rowFor(me, member),
      items: visibleItems(me)
        .filter(({ownerId}) => ownerId === member.id)
        .slice(0, 6)
        .map(({id, type, img, sold, statuses}) => ({
          id,
          type,
          image: img,
          bought: sold,
          feature: featureOf({id, statuses}),
        })),
    })),
  }),
})
onOpen('searchSocialUsers', {
  GET: ({query, me}) => {
    const phrase = textOf(query.get('phrase')).toLowerCase()
    const found = influencers.filter(({username}) => username.includes(phrase))
    return {
      items: found.map(one => {
        const from = influencers.indexOf(one) * 4
        return {
          ...accountFor(me, one),
          items: catalogue.slice(from, from + 4).map(({id, type, img, url}) => ({id, type, image: img, url})),
        }
      }),
    }
  },
})

onOpen('addSearchHistories', {
  POST: ({me, params, body}) => {
    const phrase = textOf(body.phrase)
    if (!['users', 'products'].includes(params.kind)) throw new Refusal(404, {message: 'There is no such history.'})
    check({phrase: !phrase && 'Please enter what you look for.'})
    if (me) data.searchHistory.unshift({ownerId: me.id, kind: params.kind, phrase})
    return ok
  },
})
