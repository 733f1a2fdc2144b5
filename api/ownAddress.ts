import {api} from './table'

/** The address of a list that the server has named. Other servers have none here: they would get the member's token. */
export const ownAddress = (endpoint: string, coreUrl: string) => {
  const {origin} = new URL(coreUrl)
  const url = new URL(endpoint, origin)
  return url.origin === origin ? (url.href as typeof api.browse) : undefined
}
