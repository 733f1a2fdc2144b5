import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {useAppStore} from '@/store'
import type {Opened} from '../opened'
import {getDomain, saveBody, type Met} from './saved'

/** What the server keeps of the visits to a shop. */
export const useSiteHistory = (opened: Opened) => {
  const store = useAppStore()
  const {send} = useServer()
  return {
    /** Nobody hears of a failure. */
    save: (met: Met) =>
      void send('POST', api.browserHistories(), {
        body: saveBody(met, opened, store.getState().sessions.act_id),
        silent: true,
      }),
    clear: () => void send('DELETE', api.browserHistories({domain: getDomain(opened.url)})),
  }
}
