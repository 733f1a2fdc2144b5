import {config} from './config'

const service = async () => {
  const {default: Bugsnag} = await import('@bugsnag/js')
  // The addresses of some requests hold a password.
  const onBreadcrumb = ({type}: {type: string}) => type !== 'request'
  if (!Bugsnag.isStarted()) Bugsnag.start({apiKey: config.bugsnagKey, autoTrackSessions: false, onBreadcrumb})
  return Bugsnag
}

/** Reports what goes wrong to the crash service, whose script loads only where it is used. */
export const startCrashReports = () => {
  if (config.bugsnagKey) void service()
}

export const report = (fault: unknown) => {
  if (config.bugsnagKey) void service().then(to => to.notify(fault instanceof Error ? fault : String(fault)))
}
