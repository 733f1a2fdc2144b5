import {api} from './table'

/** Where a list comes from, unless that is another server: it would get the member's token. */
export const ownAddress = (endpoint: string, coreUrl: string) => {
  const {origin} = new URL(coreUrl)
  const url = new URL(endpoint, origin)
  return url.origin === origin ? (url.href as typeof api.browse) : undefined
}
