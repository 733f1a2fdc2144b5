import Bugsnag from '@bugsnag/react-native'

import {config} from './config'

/** Reports what goes wrong to the crash service. The key also stands in the native projects, where it starts from. */
export const startCrashReports = () => {
  // The addresses of some requests hold a password.
  if (config.bugsnagKey) Bugsnag.start({onBreadcrumb: ({type}) => type !== 'request'})
}

export const report = (fault: unknown) => {
  if (config.bugsnagKey) Bugsnag.notify(fault instanceof Error ? fault : String(fault))
}
