import type {NetworkReport} from './network'

export type {NetworkReport}

/** Reports now and on each change whether the device is online. The answer ends the reports. */
export const watchNetwork = (onReport: (report: NetworkReport) => void) => {
  const report = () => onReport({isConnected: navigator.onLine})
  const events = ['online', 'offline']
  for (const event of events) addEventListener(event, report)
  report()
  return () => {
    for (const event of events) removeEventListener(event, report)
  }
}
