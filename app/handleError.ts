import {reloadAppAsync} from 'expo'

import {alert} from '@/platform/alert'
import {report} from '@/platform/crash'

let isAsking = false

/** After an error that nobody caught the app can't be trusted: it reports it and offers to start anew. */
export const handleError = (error: unknown) => {
  report(error)
  if (isAsking) return
  isAsking = true
  alert('Error', 'Unexpected error occurred. Please restart the app.', [
    {text: 'Restart', onPress: () => void reloadAppAsync()},
  ])
}
