import {sharedArea} from './sharedArea'
import {takeSharedRecord} from './sharedPictures'

type Shared = {data: {data: string; mimeType: string}[]}

let isLeaving = false

/** A page of its own stands in for the sheet above another app. */
export const shareHost = {
  items: async (_given: object): Promise<Shared> => {
    const {data = [], mimeType = ''} = (await takeSharedRecord()) ?? {}
    return {data: [data].flat().map(one => ({data: one, mimeType}))}
  },
  /** The app of a browser doesn't read what the sheet leaves for it: the address says it. */
  openApp: () => {
    isLeaving = true
    void sharedArea.get('savedData').then(text => {
      const {screen, params} = JSON.parse(text ?? '{}') as {screen?: string; params?: Record<string, string> | null}
      location.assign(`/${screen}/?${new URLSearchParams({push: '1', ...params}).toString()}`)
    })
  },
  dismiss: () => {
    if (!isLeaving) location.assign('/')
  },
}
