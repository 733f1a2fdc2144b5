import AppsFlyer from 'react-native-appsflyer'

import {config} from './config'

/** Tells the attribution service, which knows the advert that brought the user, what became of the visit. */
export const startAttribution = async () => {
  const {appsFlyerKey: devKey, appsFlyerAppleId: appId} = config
  if (devKey) await AppsFlyer.initSdk({devKey, appId, isDebug: false})
}

export const logAttribution = async (name: string, params: Record<string, unknown>) => {
  if (config.appsFlyerKey) console.log('Attribution:', await AppsFlyer.logEvent(name, params))
}
