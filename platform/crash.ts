import Bugsnag from '@bugsnag/react-native'

import {config} from './config'

/** Reports what goes wrong to the crash service. The key also stands in the native projects, where it starts from. */
export const startCrashReports = () => {
  if (config.bugsnagKey) Bugsnag.start()
}

export const report = (fault: unknown) => {
  if (config.bugsnagKey) Bugsnag.notify(fault instanceof Error ? fault : String(fault))
}
