import {useState} from 'react'

import type {ContentBlock} from '@/api/records/blocks'
import type {Answer} from '@/api/route'
import {api, type Url} from '@/api/table'
import {useServer} from '@/api/useServer'
import {checkApiResponseItemsCount} from '@/lib/checkApiResponseItemsCount'

type Request = {
  url: Url<{GET: Answer<{blocks?: ContentBlock[]}>}>
  version: string
  /** An empty answer most likely means that something is wrong. */
  isNeverEmpty?: boolean
}

/** The lists that come apart from the blocks, by the type of the block that shows them. */
const requests = {
  NEW_HOME_SHOPPING: {url: api.getItemsNewIn, version: '6.4', isNeverEmpty: true},
  NEW_HOME_TRENDING_MARKETPLACE: {url: api.getItemsMarketplace, version: '4.1', isNeverEmpty: true},
  NEW_HOME_MARKETPLACE: {url: api.getMarketplaceFavouriteBrands, version: '6.2', isNeverEmpty: true},
  NEW_HOME_SHOP_BY_BRANDS: {url: api.getItemsFavouriteBrands, version: '7.2', isNeverEmpty: true},
  NEW_HOME_KESTROW: {url: api.getItemsKestrow, version: '4.1', isNeverEmpty: true},
  NEW_HOME_TRENDING: {url: api.getItemsSocial, version: '5.9', isNeverEmpty: true},
  NEW_HOME_SOCIAL_ITEMS: {url: api.getSocialItems, version: '4.0', isNeverEmpty: true},
  NEW_HOME_SOCIAL_INFLUENCER: {url: api.getSocialInfluencers, version: '3.8', isNeverEmpty: true},
  NEW_HOME_RECENTLY_VIEWED: {url: api.getItemsRecentlyViewed, version: '5.9'},
  NEW_HOME_FRIENDS_ACTIVITIES: {url: api.getFriendsActivities, version: '6.4'},
} satisfies Record<string, Request>

export type ListName = keyof typeof requests

/** The lists of the dashboard. One that fails to come leaves what is there. */
export const useItemLists = () => {
  const {send} = useServer()
  const [lists, setLists] = useState<Partial<Record<ListName, readonly unknown[]>>>({})

  /** Tells whether the list has come. */
  const load = async (name: ListName) => {
    const {url, version, isNeverEmpty}: Request = requests[name]
    const answer = await send('GET', url, {version, silent: true})
    const found = answer.ok ? answer.data.blocks?.[0]?.items : undefined
    if (!found) return false
    if (isNeverEmpty) checkApiResponseItemsCount(found)
    // These lie one level deeper.
    const items = name === 'NEW_HOME_TRENDING' ? (found as ContentBlock[])[0]?.items : found
    if (items) setLists(now => ({...now, [name]: items}))
    return true
  }
  return {lists, load}
}
