import {config} from './config'
import type {SharedRecord} from './sharedPictures'

export type {SharedRecord}

/** The address of the page names pictures of the demo library: `?shared=dress,photo-1`. */
export const takeSharedRecord = async (): Promise<SharedRecord | undefined> => {
  const names = new URLSearchParams(location.search).get('shared')?.split(',').filter(Boolean)
  if (!names?.length) return undefined
  const data = names.map(name => `${config.coreUrl}/pictures/library/${encodeURIComponent(name)}.jpg`)
  return {mimeType: 'image/jpeg', data}
}
