import {withQuery} from '@/api/route'
import {config} from '@/platform/config'
import {webAddress} from '@/platform/address'

/** Where the whole web is searched for a phrase. */
export const webSearchAddress = (phrase: string) => {
  const {searchDomain, webAppUrl} = config
  const page = searchDomain ? `${webAddress(searchDomain)}/search` : `${webAppUrl}/outside/search`
  return withQuery(page, {method: 'index', q: phrase})
}
