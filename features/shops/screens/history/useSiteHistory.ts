import {useServer} from '@/api/useServer'
import {useAppStore} from '@/store'
import type {Opened} from '../opened'
import {saveBody, type Met} from './saved'

/** Saves what somebody meets in a shop. Nobody hears of a failure. */
export const useSiteHistory = (opened: Opened) => {
  const store = useAppStore()
  const {api, send} = useServer()
  return (met: Met) =>
    void send('POST', api.browserHistories(), {
      body: saveBody(met, opened, store.getState().sessions.act_id),
      silent: true,
    })
}
